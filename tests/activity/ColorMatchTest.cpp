/*
 * Tests how labels are dealt for each level and how the game scores taps on the cards. The fixture
 * finds cards by the colour words and asks each card whether it is right, so the tests can win or
 * lose a level on purpose. After a level is decided, `waitForLevel()` must run before new places
 * are read.
 */
#include "app/activity/imagination/colormatch/Card.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

using namespace stage;
using namespace colormatch;

TEST(ColorMatch, CallsTheRightNumberOfCreaturesByTheirColor)
{
    // The pairs hold the cards and the right cards for levels 1 to 10: level 5, at index 4, has 4
    // cards, 2 of them right.
    const std::vector<std::pair<int, int>> expectedCounts = {{2, 1}, {2, 1}, {3, 2}, {3, 2}, {4, 2},
                                                             {4, 2}, {5, 3}, {5, 3}, {6, 3}, {6, 3}};
    Random random;
    for (int i = 0; i < 500; ++i)
    {
        const auto labels = labelsOf(i % 10 + 1, random);
        const auto [cardCount, rightCount] = expectedCounts[i % 10];
        EXPECT_EQ(labels.size(), cardCount);
        EXPECT_EQ(std::ranges::count_if(labels, &Label::isRight), rightCount);
        std::map<int, int> wordCounts;
        for (const Label& label : labels)
            EXPECT_LE(++wordCounts[label.wordIndex], 2);
    }
}

namespace
{

class ColorMatchTest : public testing::Test
{
protected:
    // Returns the centres of all right cards, or of all wrong ones.
    std::vector<Point> cardPlaces(bool areRight)
    {
        std::vector<Point> places;
        for (const char* word : COLORS)
            for (const Node* const node : game.player.findAll(word))
                if (const auto* card = dynamic_cast<const Card*>(node); card && card->isRight() == areRight)
                    places.push_back(game.player.visiblePart(*card).center());
        return places;
    }
    void waitForLevel(int level)
    {
        // There is no level after the last one, so the end of play must stop the wait too.
        game.player.waitFor([&] { return game["level"] == level || !game.isAt("play"); });
        game.player.wait(2.1);
    }

    PlayedGame game{22};
};

} // namespace

TEST_F(ColorMatchTest, TurnsTheSecondsLeftIntoPoints)
{
    int secondsLeft = 0;
    for (int level = 1; level <= 10; ++level)
    {
        EXPECT_EQ(game["score"], 10 * (level - 1));
        // Each pass overwrites the value, so only the seconds of level 10 count at the end.
        secondsLeft = game["time"].integer();
        for (const Point card : cardPlaces(true))
            game.player.tap(card);
        waitForLevel(level + 1);
    }
    EXPECT_GT(secondsLeft, 30);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 100 + secondsLeft);
}

TEST_F(ColorMatchTest, LosesALevelWithTheFirstWrongCard)
{
    game.player.tap(cardPlaces(false)[0]);
    game.player.tap(cardPlaces(true)[0]); // too late: the level is lost
    waitForLevel(2);
    // A loss at 0 points doesn't lead below 0.
    EXPECT_EQ(game["score"], 0);
    game.player.tap(cardPlaces(true)[0]);
    waitForLevel(3);
    EXPECT_EQ(game["score"], 10);
    // Level 3 has two right cards, so one tap leaves it open and the wrong card then costs 5 of
    // the 10 points.
    game.player.tap(cardPlaces(true)[0]);
    game.player.tap(cardPlaces(false)[0]);
    waitForLevel(4);
    EXPECT_EQ(game["score"], 5);
    game.player.waitFor([&] { return game.isAt("game_over"); }, 70);
    EXPECT_EQ(game["score"], 5);
}
