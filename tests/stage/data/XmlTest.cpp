/*
 * Checks reading, changing and writing XML through `Xml` handles. A lookup that finds nothing
 * yields an empty element or the given fallback, so calls can be chained without checks between
 * them. A handle keeps its element usable after the element was removed or the root's handle is
 * gone.
 */
#include "stage/data/Xml.h"

#include <gtest/gtest.h>

using stage::Xml;

TEST(Xml, LookUpsChainAndFallBack)
{
    const Xml root = Xml::parse(R"(<policy>
        <!-- a note -->
        <day no="3" rate="0.25" color="0xFF8000" odd="3x"/><day no="4"> two <!-- words --> parts </day>
    </policy>)")
                         .value();
    EXPECT_EQ(root.child("day").integer("no"), 3);
    EXPECT_EQ(root.child("day").number("rate"), 0.25);
    EXPECT_EQ(root.child("day").integer("color"), 0xFF8000);
    // "3x" as a whole is no number, so the fallback counts, not the leading 3.
    EXPECT_EQ(root.child("day").integer("odd", 7), 7);
    // The comment between the words vanishes but the spaces around it stay, while those at the
    // ends are trimmed.
    EXPECT_EQ(root.child("day", "no", "4").text(), "two  parts");
    EXPECT_EQ(root.child("none").child("deeper").attribute("x", "otherwise"), "otherwise");
    EXPECT_EQ(root.children("day").size(), 2u);
    EXPECT_TRUE(root.child("none").children().empty());
    EXPECT_FALSE(root.parent());
    EXPECT_EQ(root.child("day").parent(), root);
}

TEST(Xml, RefusesDamagedText)
{
    for (const char* text : {"", "text", "<a><b></a>", "<a", "<a/><b/>", "<a b=1/>"})
        EXPECT_FALSE(Xml::parse(text)) << text;
}

TEST(Xml, ElementsOutliveTheirRemovalAndTheirDocument)
{
    Xml day;
    {
        Xml root = Xml::make("calendar");
        day = root.append("day");
        day.set("no", 5);
        day.append("activity").set("no", 0.1);
        root.removeChildren("day");
        EXPECT_TRUE(root.children().empty());
        EXPECT_EQ(root.dump(), "<calendar />\n");
        EXPECT_FALSE(day.parent());

        // Appends a copy, children included: its `no` becomes 6 while that of `day` stays 5.
        root.append(day).set("no", "6");
        EXPECT_EQ(root.child("day").child("activity").number("no"), 0.1);
    }
    day.set("stars", 2);
    EXPECT_EQ(day.integer("no"), 5);
    EXPECT_EQ(day.integer("stars"), 2);
    // `day` has no parent by now, so this must leave it intact.
    day.remove();
    EXPECT_EQ(day.child("activity").attribute("no"), "0.1");
}

TEST(Xml, KeepsTextsAsTheyAre)
{
    Xml root = Xml::make("a");
    root.setText("1 < 2 & \"so on\"");
    root.set("quote", "it's \"<&>\"");
    const Xml copy = Xml::parse(root.dump()).value();
    EXPECT_EQ(copy.text(), root.text());
    EXPECT_EQ(copy.attribute("quote"), root.attribute("quote"));
}
