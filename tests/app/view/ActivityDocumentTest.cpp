/*
 * Checks how a game's document yields its key, its names, its captions and its levels. The shown
 * name and the captions depend on the languages of the Stage that exists when they are asked for,
 * while the key and the nickname do not. Levels are asked for by number from 1, and where a level
 * has variants, chooseVariants has to pick one before it is read.
 */
#include "app/view/base/ActivityDocument.h"

#include "stage/Stage.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;

TEST(ActivityDocument, SpeaksThePlayersLanguageIfItCan)
{
    const ActivityDocument document(*Xml::parse(R"(<data>
        <activity gamename="Raroz Uzi" nickname="Hops" category="space perception">
            <locale language="ko-KR" nickname="K" category="k"/></activity>
        <instruction language="fr-FR"><message>Non</message></instruction>
        <instruction language="en-US"><message>One</message><message>Two</message></instruction></data>)"));
    EXPECT_EQ(document.key(), (ActivityKey{"spaceperception", "RarozUzi"}));
    // Names and captions fall back separately. Korean has a name of its own but no captions, so it
    // shows the two English ones, and French has a caption but shows the common name.
    for (const auto& [language, name, captionCount] :
         {std::tuple{"en-GB", "Hops", 2}, {"ko-KR", "K", 2}, {"fr-FR", "Hops", 1}})
    {
        const Stage stage({.languages = {language}});
        EXPECT_EQ(document.shownName(), name);
        EXPECT_EQ(document.captions().size(), static_cast<std::size_t>(captionCount));
        EXPECT_EQ(document.nickname(), "Hops");
    }
}

TEST(ActivityDocument, TakesCaptionsWithoutALanguageToo)
{
    const Stage stage({});
    const ActivityDocument document(
        *Xml::parse("<data><instruction>One</instruction><instruction>Two</instruction></data>"));
    EXPECT_EQ(document.captions(), (std::vector<std::string>{"One", "Two"}));
}

TEST(ActivityDocument, HasALevelForEveryNumber)
{
    const Stage stage({});
    const ActivityDocument ungroupedDocument(
        *Xml::parse(R"(<data><level>{"a":1}</level><level>{"a":2}</level></data>)"));
    // Numbers past the end give the last level, so level 9 of two is the second.
    for (const auto& [level, value] : {std::pair{1, 1}, {2, 2}, {9, 2}})
        EXPECT_EQ(ungroupedDocument.level(level)["a"].integer(), value);

    // Each group holds the variants of one level; each deal chooses one of them.
    ActivityDocument groupedDocument(*Xml::parse(R"(<data><levels><level>{"a":1}</level></levels>
        <levels><level>{"a":2}</level><level>{"a":3}</level></levels></data>)"));
    std::set<int> foundValues;
    // With two equally likely variants, 40 deals all but certainly find both. Within one deal,
    // asking twice must give the same variant.
    for (int deal = 0; deal < 40; ++deal)
    {
        groupedDocument.chooseVariants(Stage::get().random());
        EXPECT_EQ(groupedDocument.level(1)["a"].integer(), 1);
        const int chosenValue = groupedDocument.level(5)["a"].integer();
        EXPECT_EQ(groupedDocument.level(5)["a"].integer(), chosenValue);
        foundValues.insert(chosenValue);
    }
    EXPECT_EQ(foundValues, (std::set{2, 3}));
    // Without any levels the answer is still a record, so a game can look up values in it.
    EXPECT_TRUE(ActivityDocument(*Xml::parse("<data/>")).level(1).json.isRecord());
}
