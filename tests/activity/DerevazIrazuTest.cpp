/*
 * Plays the bear game through its screen and checks the dealt outfits without it. A level begins
 * with rememberBears, which must run while the sought bears are still shown; the places it returns
 * are then tapped, or used to pick a frame that is surely wrong. Score, trial and level are read
 * back from the game after the taps.
 */
#include "app/activity/memory/derevazirazu/Outfit.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using derevazirazu::Outfit;

namespace
{

class DerevazIrazuTest : public testing::Test
{
protected:
    // Waits until the bears hide. Returns where the two sought bears are.
    std::vector<Point> rememberBears()
    {
        std::vector<std::string> parts;
        game.player.waitFor([&] { return game.player.sees("badge"); });
        // The names are kept because the places are read later, a second after the photo overlay
        // appears.
        for (const Node* const part : game.player.findAll("part_*"))
            parts.push_back(part->name());
        game.player.waitFor([&] { return game.player.sees("photo_overlay"); });
        game.player.wait(1);
        std::vector<Point> places;
        for (const std::string& part : parts)
            places.push_back(game.player.placeOf(part));
        game.player.wait(3);
        return places;
    }
    // Returns the middle of a frame without a sought bear.
    Point findWrongFrame(const std::vector<Point>& soughtPlaces)
    {
        for (const Node* const frame : game.player.findAll("photo_frame"))
        {
            const Rect box = game.player.visiblePart(*frame);
            if (std::ranges::none_of(soughtPlaces, [&](Point place) { return box.contains(place); }))
                return box.center();
        }
        return {};
    }
    // The pause keeps taps apart, so that one is judged before the next.
    // JudgesQuicklyTappedBearsOneByOne taps without it.
    void tap(Point place)
    {
        game.player.tap(place);
        game.player.wait(1.1);
    }

    PlayedGame game{63};
};

} // namespace

TEST_F(DerevazIrazuTest, LastsTenLevelsAndEarnsTheSecondsLeftOfEach)
{
    int score = 0;
    for (int level = 1; level <= 10; ++level)
    {
        const auto bears = rememberBears();
        EXPECT_EQ(game["level"], level);
        ASSERT_EQ(bears.size(), 2);
        tap(bears[0]);
        tap(bears[0]); // found already
        game.player.tap(bears[1]);
        const int secondsLeft = game["time"].integer();
        // Two bears bring 10 points each and the finished level 50, so 20 seconds left would make
        // 90. The repeated tap on the first bear adds nothing.
        score += 2 * 10 + 50 + secondsLeft;
        game.player.waitFor([&] { return game["time"] == 0; });
        EXPECT_EQ(game["score"], score);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(DerevazIrazuTest, JudgesQuicklyTappedBearsOneByOne)
{
    const auto bears = rememberBears();
    for (const Point place : {findWrongFrame(bears), bears[0], bears[1]})
        for (int i = 0; i < 2; ++i) // twice, as nervous fingers do
        {
            game.player.tap(place);
            game.player.wait(0.1);
        }
    EXPECT_EQ(game["score"], 0);
    // Reaching level 2 shows that both bears were accepted in spite of the wrong taps and the
    // doubled ones.
    EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == 2; }));
}

TEST_F(DerevazIrazuTest, EndsWithTheThirdLevelLost)
{
    for (int trial = 1; trial <= 3; ++trial)
    {
        EXPECT_EQ(game["trial"], trial);
        const auto bears = rememberBears();
        tap(bears[0]);
        EXPECT_EQ(game["score"], 10);
        const Point wrongFrame = findWrongFrame(bears);
        tap(wrongFrame);
        tap(wrongFrame);
        // The two wrong taps use up the 10 points of the find and end the trial, while the level
        // stays at 1.
        EXPECT_EQ(game["score"], 0);
        EXPECT_EQ(game["level"], 1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST(DerevazIrazuOutfit, IsUniqueInItsSoughtPart)
{
    Random random;
    for (int deal = 0; deal < 5000; ++deal)
    {
        // The term deal % 3 * 2 is 0, 2 or 4, so the deals take turns with 4, 6 and 8 bears.
        const std::vector<Outfit> bears = derevazirazu::dressBears(4 + deal % 3 * 2, random);
        std::vector<int> soughtParts;
        for (const Outfit& bear : bears)
            if (bear.isSought())
            {
                const int part = bear.soughtPart;
                soughtParts.push_back(part);
                // The count includes the bear itself, so 1 means that no other bear has this
                // colour on the sought part.
                EXPECT_EQ(std::ranges::count_if(bears,
                                                [&](const Outfit& other)
                                                { return other.colors[part] == bear.colors[part]; }),
                          1);
            }
        ASSERT_EQ(soughtParts.size(), 2);
        EXPECT_NE(soughtParts[0], soughtParts[1]);
    }
}
