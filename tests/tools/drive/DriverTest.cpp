/*
 * Tests the text commands of Driver on a small stage without the app. The fixture fills the stage
 * with tiles that write each touch to touchLog, and with texts; a test then sends command lines
 * and compares the JSON answers, the log or the stage's clock. touchedBy() expects each line to
 * succeed, and errorOf() expects its line to fail.
 */
#include "tools/drive/Driver.h"

#include "stage/Stage.h"
#include "stage/sound/Samples.h"
#include "stage/text/Text.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A square that can be touched and has a picture name.
struct Tile : Node
{
    explicit Tile(std::string name) : picture(std::move(name)) {}
    Rect ownBounds() const override { return {0, 0, 100, 100}; }
    std::string pictureName() const override { return picture; }

    std::string picture;
};

struct DriverTest : testing::Test
{
    // Declared before the driver, so the stage exists before it and outlives it.
    Stage stage{{.assets = "assets", .isSilent = true}};
    Driver driver;
    std::string touchLog;

    Node& addTile(const std::string& picture, Point place, std::string name = {}, Node* parent = nullptr)
    {
        // Without a parent the tile goes to the root, in front of what was added earlier.
        const auto tile = (parent ? *parent : stage.root()).add<Tile>(picture);
        tile->setPosition(place);
        tile->setName(name);
        tile->onTouch(
            [this, name = name.empty() ? picture : name](const Touch& touch) {
                touchLog += name
                    + (touch.began()       ? "+ "
                           : touch.moved() ? "~ "
                           : touch.ended() ? "- "
                                           : "x ");
            });
        return *tile;
    }
    void addText(std::string text, Point place)
    {
        stage.root().add<Text>(std::move(text))->setPosition(place);
    }

    std::string answerTo(const std::string& line) { return driver.answer(line).dump(); }
    std::string errorOf(const std::string& line)
    {
        // The expectation is checked here, so a test that only needs a command to fail can ignore
        // the returned text.
        const Json answer = driver.answer(line);
        EXPECT_EQ(answer["ok"], Json(false)) << line;
        return answer["error"].text();
    }
    std::string touchedBy(std::initializer_list<const char*> lines)
    {
        // Clearing first means that the result holds only what these lines caused, though the
        // finger may still be down from an earlier call.
        touchLog.clear();
        for (const char* line : lines)
            EXPECT_EQ(answerTo(line), R"({"ok":true})") << line;
        return touchLog;
    }
};

TEST_F(DriverTest, AnswersEveryLine)
{
    // Some of the errors list what is on the stage; this tile gives them something to list.
    addTile("card", {0, 0});
    const std::pair<const char*, const char*> CASES[] = {
        {"", "Write it like this: tick SECONDS"},
        {"dance", "There is no command \"dance\", only: tick SECONDS"},
        {"tick", "Write it like this: tick SECONDS"},
        {"tick soon", "\"soon\" is no number."},
        {"tick -1", "Seconds go from 0 to 86400"},
        {"tap", "Write it like this: tap X Y, tap \"TEXT\""},
        {"tap \"Play", "A quotation mark at the end is missing."},
        {"tap \"\\q\"", "These quotes can't be read"},
        {"tap Play", "There is no \"Play\" to touch. There is: \"card\"."},
        {"until \"Level 2\" 1", "\"Level 2\" did not appear. There is: \"card\"."},
        {"tree nobody", "No object has the name \"nobody\"."},
        {"key home", "The only key is \"back\"."},
    };
    // Only the beginning of an error is compared, so the cases need not repeat the rest, such as
    // further ways to write a command.
    for (const auto& [line, error] : CASES)
        EXPECT_TRUE(errorOf(line).starts_with(error)) << line << ": " << errorOf(line);
    // Failed commands do not end the session; quit does, even with spaces around it.
    EXPECT_FALSE(driver.isOver());
    EXPECT_EQ(answerTo("  quit  "), R"({"ok":true})");
    EXPECT_TRUE(driver.isOver());
}

TEST_F(DriverTest, LetsTimePassOnlyWhenTold)
{
    stage.steps().after(2, [this] { addText("Level 2", {0, 0}); });
    answerTo("tick 0.5");
    EXPECT_NEAR(stage.now(), 0.5, 1e-4);
    // A question must not move the clock.
    answerTo("texts");
    EXPECT_NEAR(stage.now(), 0.5, 1e-4);
    // The text appears at 2 seconds, and the command must end then and not use up its 10 seconds.
    // The tolerance leaves room for the length of a step.
    EXPECT_EQ(answerTo("until \"Level 2\" 10"), R"({"ok":true})");
    EXPECT_NEAR(stage.now(), 2, 0.02);
}

TEST_F(DriverTest, DrivesFingerAndKey)
{
    addTile("left", {0, 0});
    addTile("right", {100, 0});
    stage.onBack([this] { touchLog += "back"; });
    // The right tile covers x from 100 to 200, so 150 lies in its middle.
    EXPECT_EQ(touchedBy({"tap 150 50"}), "right+ right- ");
    EXPECT_EQ(touchedBy({"press 50 50"}), "left+ ");
    // The finger is now over the right tile, but the touch stays with the left one, where it
    // began.
    EXPECT_EQ(touchedBy({"move 150 50", "tick 0.1"}), "left~ ");
    EXPECT_EQ(touchedBy({"release"}), "left- ");
    EXPECT_EQ(touchedBy({"key back"}), "back");
    EXPECT_EQ(touchedBy({"drag left right 0"}), "left+ left~ left- ");
    // Leaving the app cancels the touch that is still down. The 86400 seconds away are one day,
    // which the date must show afterwards, with the stage active again.
    EXPECT_EQ(touchedBy({"press 50 50", "away 86400"}), "left+ leftx ");
    EXPECT_EQ(stage.date().dayText(), Date().plusSeconds(86400).dayText());
    EXPECT_TRUE(stage.isActive());
}

TEST_F(DriverTest, TellsWhatWasPlayed)
{
    const auto pling = make<Sound>("pling", std::make_shared<Sound::Samples>());
    stage.speaker().play(stage.steps(), pling);
    EXPECT_EQ(answerTo("sounds"), R"({"ok":true,"sounds":["pling"]})");
    // Asking empties the list, so each sound is told once.
    EXPECT_EQ(answerTo("sounds"), R"({"ok":true,"sounds":[]})");
}

// A name stands for the topmost visible object that has it. Taps go to the middle of its visible part.
TEST_F(DriverTest, FindsWhatIsMeant)
{
    addTile("star", {0, 0}, "first");
    addTile("star", {200, 0}, "second");
    addTile("star", {400, 0}).hide();
    addTile("star", {1300, 0});
    // The clip reaches 130 down from the node. The tile "half" starts at 100, so only its top 30
    // are visible and a tap must go to 115, not to its own middle at 150. The tile "cut away"
    // starts at 200 and is not visible at all.
    const auto clippedNode = stage.root().add<Node>();
    clippedNode->setPosition(0, 200);
    clippedNode->setClip(Rect{0, 0, 100, 130});
    addTile("half", {0, 100}, "", clippedNode.get());
    addTile("cut away", {0, 200}, "", clippedNode.get());

    // The two later stars lie further in front, but one is hidden and the other is at x 1300;
    // neither may be chosen.
    EXPECT_EQ(touchedBy({"tap star"}), "second+ second- ");
    EXPECT_EQ(driver.answer("tree second")["tree"]["box"].dump(), "[200,0,100,100]");
    EXPECT_EQ(touchedBy({"tap half"}), "half+ half- ");
    // The star at the end stands for any ending, and a name is matched as well as a picture.
    EXPECT_EQ(touchedBy({"tap fir*"}), "first+ first- ");
    // Four tiles have this picture, but only the two that could be tapped count.
    EXPECT_EQ(driver.answer("find st*")["found"].size(), 2u);
    errorOf("tap \"cut away\"");

    addText("Level 10", {500, 300});
    addText("Tap the\nsmall BUNNY!", {500, 400});
    // "Level 1" must not be found in "Level 10", as the match has to end where a word ends.
    errorOf("until \"Level 1\" 0");
    // Case and the line break make no difference, and a part of the text is enough.
    EXPECT_EQ(answerTo("until \"the small bunny\" 0"), R"({"ok":true})");
}

TEST_F(DriverTest, ListsWhatIsThere)
{
    addText("Score", {100, 50});
    addText("", {100, 50});
    const Json texts = driver.answer("texts")["texts"];
    // The empty text is not listed, though it is on the stage.
    ASSERT_EQ(texts.size(), 1u);
    EXPECT_EQ(texts[0]["text"], Json("Score"));
    const Json& box = texts[0]["box"];
    EXPECT_GE(box[0].number(), 100);
    EXPECT_GT(box[2].number(), box[3].number());

    addTile("card", {0, 600}, "deck").setTouchable(false);
    EXPECT_EQ(driver.answer("tree deck")["tree"],
              *Json::parse(R"({"class": "Tile", "name": "deck", "box": [0, 600, 100, 100], "visible": true,
                               "touchable": false, "picture": "card"})"));
    // The two texts and the tile: unlike the list of texts, the tree includes the empty one.
    EXPECT_EQ(driver.answer("tree")["tree"]["children"].size(), 3u);
    stage.root().hide();
    // The tile itself was not hidden. What counts is whether it can be seen, and that depends on
    // its parents too.
    EXPECT_EQ(driver.answer("tree deck")["tree"]["visible"], Json(false));
}

// The allocator may or may not give a new object the address of one that has just gone.
TEST_F(DriverTest, TouchesTheSameWhereverThingsLieInMemory)
{
    // Runs the same 20 rounds with or without keeping the old tiles alive. Kept tiles hold on to
    // their addresses, so new ones must lie elsewhere; otherwise addresses may be used again. The
    // touches must not depend on that.
    const auto touchNewTiles = [this](bool areOldTilesKept)
    {
        Player player;
        std::vector<Ref<Node>> keptTiles;
        // Both runs need the same random numbers, or their touches could differ for that reason
        // alone.
        stage.random() = Random(1);
        touchLog.clear();
        for (int i = 0; i < 20; ++i)
        {
            // The references must be taken before removeChildren(), which could otherwise destroy
            // the tiles.
            if (areOldTilesKept)
                keptTiles.insert(keptTiles.end(), stage.root().children().begin(),
                                 stage.root().children().end());
            stage.root().removeChildren();
            // The letters give x 0, 400 and 800, so the tiles don't overlap.
            for (const char* const name : {"a", "b", "c"})
                addTile(name, {static_cast<float>(*name - 'a') * 400, 0});
            player.touchSomething();
        }
        return touchLog;
    };
    EXPECT_EQ(touchNewTiles(false), touchNewTiles(true));
}

} // namespace
