/*
 * Plays a game of matching umbrellas by tapping them on the beach. The tests look the umbrellas up
 * by the number of their kind and compare the score after each group of three, and after wrong or
 * withdrawn choices.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class TileMasterTest : public testing::Test
{
protected:
    void SetUp() override { game.player.wait(1); } // until all umbrellas are open
    std::vector<Node*> umbrellas(int kind) { return game.player.findAll("umbrella_" + std::to_string(kind)); }
    void tap(const Node& umbrella) { game.player.tap(game.player.visiblePart(umbrella).center()); }
    // Taps three umbrellas of a kind, the last one twice, and waits until they are off the beach.
    void takeThree(int kind)
    {
        // Looked up once, before the first tap, so the indices stay the same while umbrellas
        // leave. The extra tap on the third must change nothing.
        const auto found = umbrellas(kind);
        for (int i = 0; i < 3; ++i)
            tap(*found[i]);
        tap(*found[2]);
        game.player.wait(1.2);
    }

    PlayedGame game{71};
};

} // namespace

TEST_F(TileMasterTest, RewardsEveryThreeOfAKindAndEmptyBeaches)
{
    int expectedScore = 0;
    for (int kind = 0; kind < 3; ++kind)
        for (int umbrellasLeft = 6; umbrellasLeft > 0; umbrellasLeft -= 3)
        {
            ASSERT_EQ(umbrellas(kind).size(), umbrellasLeft);
            takeThree(kind);
            expectedScore += 2;
            // Each three pays 2 points, and the last three also brings 50 for the empty beach: 6 *
            // 2 + 50 = 62.
            EXPECT_EQ(game["score"], expectedScore + (kind == 2 && umbrellasLeft == 3 ? 50 : 0));
        }
    expectedScore += 50;
    EXPECT_EQ(game["level"], 2);

    ASSERT_TRUE(game.player.waitFor([&] { return umbrellas(4).size() == 9; }));
    game.player.wait(1);
    takeThree(4);
    expectedScore += 2;
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 120));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(TileMasterTest, DropsTheChoiceAfterAWrongUmbrella)
{
    takeThree(0);
    tap(*umbrellas(1)[0]);
    tap(*umbrellas(1)[1]);
    tap(*umbrellas(2)[0]);
    // The three earned 2 points and the wrong umbrella cost 1.
    EXPECT_EQ(game["score"], 1);
    game.player.wait(0.5);
    tap(*umbrellas(1)[2]); // now the only one that is chosen
    tap(*umbrellas(1)[3]);
    tap(*umbrellas(1)[3]); // no longer chosen
    tap(*umbrellas(1)[4]);
    EXPECT_EQ(game["score"], 1);
    // Umbrellas 2, 4 and 5 now make a three, since the second tap on 3 withdrew it: 1 + 2 = 3
    // points.
    tap(*umbrellas(1)[5]);
    EXPECT_EQ(game["score"], 3);
}
