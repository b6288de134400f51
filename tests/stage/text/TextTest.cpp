/*
 * Checks how texts are measured, wrapped, aligned, shrunk and put together from parts of several
 * sizes. Each test makes texts that aren't placed on the stage, and compares them with each other
 * more than with fixed numbers, so that few expectations depend on the typeface. The fixture's
 * stage has to exist first, as it supplies the typefaces that the texts are measured with.
 */
#include "stage/text/Text.h"
#include "stage/Stage.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// Texts are measured with our own typefaces, on a stage that has no window.
struct TextTest : testing::Test
{
    Stage stage{{.assets = "assets"}};
};

// Gives the width of the text itself as long as the style sets no width; otherwise width() is that
// of the field.
float widthOf(std::string text, TextStyle style = {})
{
    return make<Text>(std::move(text), style)->width();
}

TEST_F(TextTest, IsMeasuredBeforeItIsPlaced)
{
    const auto line = make<Text>("Clever Wren 52");
    EXPECT_LE(line->height(), 36);
    EXPECT_GE(line->height(), 24);
    EXPECT_EQ(line->bounds(), line->textBounds());
    // An empty text is as high as one line, and a line break at the end opens a further, empty
    // line: "one\ntwo\n" has three.
    EXPECT_EQ(make<Text>("")->height(), line->height());
    EXPECT_EQ(make<Text>("one\ntwo\n")->height(), 3 * line->height());

    EXPECT_EQ(widthOf("11:17"), widthOf("48:05")); // digits are equally wide, so that clocks don't jump
    // Spaces aren't merged: a second one widens the text by as much between letters as it does on
    // its own.
    EXPECT_FLOAT_EQ(widthOf("a  b") - widthOf("a b"), widthOf("  ") - widthOf(" "));
    EXPECT_NEAR(widthOf("Wide", {.size = 40}), 2 * widthOf("Wide", {.size = 20}), 0.01);
}

TEST_F(TextTest, WrapsAtSpacesAndFitsItsHeight)
{
    // The extra unit makes sure that "one two" fits even if its width is rounded. "three" and
    // "four" then get a line each, which makes three.
    const float columnWidth = widthOf("one two") + 1;
    const auto text = make<Text>("one two three  four", TextStyle{.width = columnWidth});
    EXPECT_EQ(text->lineCount(), 3);
    EXPECT_EQ(text->width(), columnWidth);
    const float heightBefore = text->height();
    // Setting the width wraps the text again and doesn't scale it, so the height falls to a third
    // and comes back with the old width.
    text->setWidth(1000);
    EXPECT_EQ(text->lineCount(), 1);
    EXPECT_EQ(text->height(), heightBefore / 3);
    text->setWidth(columnWidth);
    EXPECT_EQ(text->height(), heightBefore);

    // A word wider than its field is broken; a field as high as one line holds only one line.
    EXPECT_GT(make<Text>("Donaudampfschiff", TextStyle{.width = 60})->lineCount(), 2);
    // A line is 24 to 36 high, so two can't fit into 40. The words that have no room are left out
    // of the count.
    EXPECT_EQ(make<Text>("one two three", TextStyle{.width = 60, .height = 40})->lineCount(), 1);
    // In a field narrower than a letter, each letter has a line of its own.
    EXPECT_EQ(make<Text>("abc", TextStyle{.width = 1})->lineCount(), 3);
}

TEST_F(TextTest, IsAlignedAndShrunkWithinItsField)
{
    const auto text = make<Text>("Play", TextStyle{.width = 200, .height = 100});
    const Rect topLeftBounds = text->textBounds();
    EXPECT_EQ(topLeftBounds.x, 0);
    EXPECT_EQ(topLeftBounds.y, 0);
    text->setStyle({.width = 200, .height = 100, .align = Align::CENTER, .alignY = AlignY::MIDDLE});
    // It is the text that is centred, not the field, so its own bounds must have their middle at
    // half of 200 x 100.
    EXPECT_EQ(text->textBounds().center(), (Point{100, 50}));
    text->setStyle({.width = 200, .height = 100, .align = Align::RIGHT, .alignY = AlignY::BOTTOM});
    EXPECT_FLOAT_EQ(text->textBounds().right(), 200);
    EXPECT_FLOAT_EQ(text->textBounds().bottom(), 100);

    // One low field, one square and one narrow but high, so that either the height or the width
    // can force the smaller size.
    for (const Size field : {Size{100, 40}, Size{100, 100}, Size{60, 300}})
    {
        const auto shrunkText = make<Text>(
            "Instructions for everybody",
            TextStyle{.size = 36, .width = field.width, .height = field.height, .shrinksToFit = true});
        EXPECT_LE(shrunkText->textBounds().width, field.width + 0.01f);
        EXPECT_LE(shrunkText->textBounds().height, field.height);
    }
}

TEST_F(TextTest, MayHoldTextsOfSeveralSizes)
{
    const auto text = make<Text>("Your score ");
    const float plainWidth = text->width(), plainHeight = text->height();
    text->append("1240", {.color = 0xFFFF00, .size = 36.f});
    EXPECT_EQ(text->text(), "Your score 1240");
    // The parts are measured each in its own size and then added up. The height of the line
    // follows the larger one.
    EXPECT_NEAR(text->width(), plainWidth + widthOf("1240", {.size = 36}), 0.01);
    EXPECT_GT(text->height(), plainHeight);
    text->append("\nand on");
    EXPECT_EQ(text->lineCount(), 2);
    // Replaces the appended parts too, along with their style: the width is again that of the
    // plain text.
    text->setText("Your score ");
    EXPECT_EQ(text->width(), plainWidth);
}

TEST_F(TextTest, MeasuresAnyCharacters)
{
    EXPECT_GT(widthOf("안녕"), 0);
    // Broken bytes must neither fail nor vanish: something with a width stands in for them.
    EXPECT_GT(widthOf("\xFF\xC3"), 0);                   // invalid UTF-8
    // A zero-width space and a variation selector must add nothing, not even the width of a
    // substitute glyph.
    EXPECT_EQ(widthOf("a\u200B\uFE0Fb"), widthOf("ab")); // characters without a glyph
    EXPECT_EQ(widthOf("Zoë", {.size = 24}), widthOf("Zoe", {.size = 24}));
}

} // namespace
