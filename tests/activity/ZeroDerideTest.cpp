#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

TEST(ZeroDeride, DropsNewBoxesWhenTheBallNoLongerCarriesTheOldOnes)
{
    PlayedGame game{76};
    const auto isStackNew = [&]
    {
        constexpr float NEAR_TOP = 100;
        const auto boxes = game.player.findAll("box");
        return !boxes.empty()
            && std::ranges::all_of(
                boxes, [&](const Node* box) { return game.player.seenPart(*box).bottom() < NEAR_TOP; });
    };
    game.player.wait(5);
    EXPECT_FALSE(isStackNew());

    const Point aside = {300, 500};
    game.player.drag(game.player.placeOf("ball"), aside, 1);
    EXPECT_LT((game.player.placeOf("ball") - aside).length(), 40);
    EXPECT_TRUE(game.player.waitFor(isStackNew, 20));
    EXPECT_TRUE(game.player.waitFor([&] { return game.player.sees("ball"); }, 20)); // the ball is back, too
}

TEST(ZeroDeride, LeavesTheBallInTheHandBeyondTheEdge)
{
    PlayedGame game{76};
    const Point beyond = {-60, 400};
    const Node* const ball = game.player.find("ball");
    Stage::get().press(game.player.placeOf("ball"));
    Stage::get().move(beyond);
    game.player.wait(2);
    EXPECT_LT((ball->position() - beyond).length(), 5);
}
