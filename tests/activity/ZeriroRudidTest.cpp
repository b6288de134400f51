/*
 * Checks a game in which eggs with numbers or letters must be touched in rising or falling order.
 * The fixture reads the labels from the screen and sorts them as the game asks, and the tests
 * touch them in that order or out of turn.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

struct Egg
{
    std::string label;
    Point place;

    // Digits come before 'A' in ASCII, so any label that starts with a digit is a number.
    bool isLetter() const { return label[0] >= 'A'; }
    // A letter counts as its character code, which sorts letters alphabetically.
    int value() const { return isLetter() ? label[0] : std::stoi(label); }
};

class ZeriroRudidTest : public testing::Test
{
protected:
    // The eggs in the order in which to touch them.
    std::vector<Egg> eggs()
    {
        std::vector<Egg> foundEggs;
        // Texts in the top 100 units aren't eggs and are left out.
        for (const auto& [text, box] : game.player.texts())
            if (box.y > 100)
                foundEggs.push_back({text, box.center()});
        std::ranges::sort(foundEggs, {}, &Egg::value);
        if (game.player.sees("sort_des"))
            std::ranges::reverse(foundEggs);
        return foundEggs;
    }
    void touch(const Egg& egg)
    {
        game.player.tap(egg.place);
        game.player.wait(0.1);
    }
    void waitForEggs() { game.player.wait(3); }

    PlayedGame game{31};
};

} // namespace

TEST_F(ZeriroRudidTest, AsksForNumbersAndLettersInBothOrders)
{
    const struct
    {
        std::size_t eggCount;
        bool hasLetters, isDescending;
    } LEVELS[] = {{3, false, false}, {4, true, false}, {5, false, true}, {6, true, true}, {6, false, false}};
    int score = 0;
    for (const auto& level : LEVELS)
    {
        waitForEggs();
        const auto dealtEggs = eggs();
        ASSERT_EQ(dealtEggs.size(), level.eggCount);
        EXPECT_EQ(game.player.sees("sort_des"), level.isDescending);
        for (const Egg& egg : dealtEggs)
        {
            EXPECT_EQ(egg.isLetter(), level.hasLetters);
            touch(egg);
            EXPECT_EQ(game["score"], score += 10);
        }
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 100));
    // The levels have 3 + 4 + 5 + 6 + 6 = 24 eggs at 10 points each.
    EXPECT_EQ(game["score"], 240);
}

TEST_F(ZeriroRudidTest, TakesPointsForAnEggOutOfTurnAndWantsItLater)
{
    waitForEggs();
    const auto dealtEggs = eggs();
    touch(dealtEggs[2]);
    // A mistake at 0 points doesn't make the score negative. The next one, after a right egg, does
    // cost 5.
    EXPECT_EQ(game["score"], 0);
    touch(dealtEggs[0]);
    touch(dealtEggs[2]);
    EXPECT_EQ(game["score"], 10 - 5);
    touch(dealtEggs[0]); // this egg has hatched already
    touch(dealtEggs[1]);
    touch(dealtEggs[2]);
    // Touching the hatched egg changed nothing, so the two remaining eggs bring 5 up to 25.
    EXPECT_EQ(game["score"], 25);
    EXPECT_EQ(game["level"], 2);
}
