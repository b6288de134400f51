/*
 * Checks that the sums work out for each cannon number, and plays the game by reading the numbers
 * on the screen. The fuel cell shows the target, the cannon one summand, and the ship to hit must
 * carry the other. The fixture finds that ship, or on request a wrong one, and waits after each
 * shot until the next is possible.
 */
#include "app/activity/attention/vozezoruze/Sums.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;

TEST(VozezoRuze, GivesEachShipItsTurn)
{
    for (int seed = 0; seed < 100; ++seed)
        for (int level = 1; level <= 5; ++level)
        {
            Random random(seed);
            const vozezoruze::Sums sums(level, random);
            // Level 1 has targets from 10 to 14, level 5 from 30 to 34.
            EXPECT_EQ(sums.target / 5, level + 1);
            std::set<int> waitingNumbers(sums.shipNumbers.begin(), sums.shipNumbers.end());
            EXPECT_EQ(waitingNumbers.size(), 10);
            // Each cannon number needs a ship that is still waiting. A ship needed twice would
            // make erase() return 0.
            for (int i = 0; i < 10; ++i)
                EXPECT_EQ(waitingNumbers.erase(sums.target - sums.cannonNumbers[i]), 1);
        }
}

namespace
{

class VozezoRuzeTest : public testing::Test
{
protected:
    void SetUp() override { game.player.wait(0.5); } // until the ships are there

    // Takes the first text of digits whose middle lies on the visible part of the piece. If there
    // is none, the test fails but goes on with 0.
    int numberOn(const Node& piece)
    {
        const Rect box = game.player.visiblePart(piece);
        for (const auto& [text, area] : game.player.texts())
            if (box.contains(area.center()) && std::ranges::all_of(text, isdigit))
                return std::stoi(text);
        ADD_FAILURE() << "There is no number on " << piece.pictureName();
        return 0;
    }
    // Shoots at the right ship, or at a wrong one, and waits until the next shot is possible.
    void shoot(bool isRight)
    {
        // With 13 on the fuel cell and 5 on the cannon, the ship with 8 is the right one.
        const int soughtNumber =
            numberOn(*game.player.find("fuel_cell")) - numberOn(*game.player.find("cannon_body"));
        for (const Node* const ship : game.player.findAll("spaceship"))
            if ((numberOn(*ship) == soughtNumber) == isRight)
            {
                const Rect box = game.player.visiblePart(*ship);
                return shootAt({box.center().x, box.bottom() - 4}); // neighbours hide the ship's upper part
            }
    }
    void shootAt(Point place)
    {
        game.player.tap(place);
        // Gives the fuel rod time to appear; otherwise the wait for its end could be over before
        // the shot.
        game.player.wait(0.1);
        EXPECT_TRUE(game.player.waitFor([&] { return !game.player.sees("fuel_rod"); }));
        game.player.wait(1);
    }

    PlayedGame game{38};
};

} // namespace

TEST_F(VozezoRuzeTest, FillsFiftyShipsInFiveLevels)
{
    for (int level = 1; level <= 5; ++level)
    {
        EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == level && game.isAt("play"); }));
        game.player.wait(1);
        for (int i = 0; i < 10; ++i)
            shoot(true);
        EXPECT_EQ(game["score"], 100 * level);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(VozezoRuzeTest, TakesAPointForEachMissAndEndsWhenTheRowHasSunk)
{
    shoot(false);
    // A miss costs nothing while the score is 0.
    EXPECT_EQ(game["score"], 0);
    shoot(true);
    shoot(false);
    // 10 for the hit, less 1 for the miss.
    EXPECT_EQ(game["score"], 9);
    const Point cannon = game.player.placeOf("cannon_body");
    // Shots that meet no ship cost a point each as well: 9 - 2 = 7.
    for (const Point emptyPlace : {Point{10, 700}, Point{cannon.x, Stage::get().height() - 1}})
        shootAt(emptyPlace);
    EXPECT_EQ(game["score"], 7);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 60));
    EXPECT_EQ(game["level"], 1);
    EXPECT_EQ(game["score"], 7);
}
