/*
 * Checks that new boxes drop once the ball has been dragged away from the old ones, and that a
 * held ball follows the hand beyond the edge of the stage.
 */
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

TEST(ZeroDeride, DropsNewBoxesWhenTheBallNoLongerCarriesTheOldOnes)
{
    PlayedGame game{76};
    // New boxes are still near the top, so all their visible bottoms are above 100. The check for
    // an empty list is needed because `all_of` is true for no boxes.
    const auto isStackNew = [&]
    {
        constexpr float MAX_BOTTOM = 100;
        const auto boxes = game.player.findAll("box");
        return !boxes.empty()
            && std::ranges::all_of(
                boxes, [&](const Node* box) { return game.player.visiblePart(*box).bottom() < MAX_BOTTOM; });
    };
    game.player.wait(5);
    EXPECT_FALSE(isStackNew());

    const Point emptyPlace = {300, 500};
    game.player.drag(game.player.placeOf("ball"), emptyPlace, 1);
    EXPECT_LT((game.player.placeOf("ball") - emptyPlace).length(), 40);
    EXPECT_TRUE(game.player.waitFor(isStackNew, 20));
    EXPECT_TRUE(game.player.waitFor([&] { return game.player.sees("ball"); }, 20)); // the ball is back, too
}

TEST(ZeroDeride, LeavesTheBallInTheHandBeyondTheEdge)
{
    PlayedGame game{76};
    const Point pointOutside = {-60, 400};
    const Node* const ball = game.player.find("ball");
    // There is no release after this press, so the ball stays in the hand.
    Stage::get().press(game.player.placeOf("ball"));
    Stage::get().move(pointOutside);
    game.player.wait(2);
    EXPECT_LT((ball->position() - pointOutside).length(), 5);
}
