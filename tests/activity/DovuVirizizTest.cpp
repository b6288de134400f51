/*
 * Checks how a dropped layer is cut to the part that rests on the one below, and then builds a
 * tower with it. The game test runs Cut beside the game: it reads where the moving layer is, works
 * out the same cut and compares the points. Its topLayer has to follow the game's tower, or later
 * cuts would be wrong.
 */
#include "app/activity/space/dovuviriziz/Span.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace stage;
using namespace dovuviriziz;

TEST(DovuVirizizCut, KeepsWhatLiesOnTheLayerBelow)
{
    constexpr Span LAYER_BELOW = {400, 500};
    struct Case
    {
        Span layer, kept, leftover;
        int score;
    };
    // The score is the tenths of the layer that are kept, rounded down: 45 of 100 units give 4,
    // and a single unit gives 0.
    for (const auto& [layer, kept, leftover, score] :
         {Case{{400, 500}, LAYER_BELOW, {500, 500}, 10}, Case{{399, 499}, {400, 499}, {399, 400}, 9},
          Case{{455, 555}, {455, 500}, {500, 555}, 4}, Case{{499, 599}, {499, 500}, {500, 599}, 0}})
    {
        const auto cut = Cut::of(layer, LAYER_BELOW);
        ASSERT_TRUE(cut) << layer.left;
        EXPECT_EQ(cut->kept, kept) << layer.left;
        EXPECT_EQ(cut->leftover, leftover) << layer.left;
        EXPECT_EQ(cut->score, score) << layer.left;
    }
    EXPECT_FALSE(Cut::of({500, 600}, LAYER_BELOW)); // the layers only touch at their edges
    EXPECT_FALSE(Cut::of({300, 400}, LAYER_BELOW));
}

TEST(DovuVirizizTest, GrowsUntilALayerMisses)
{
    constexpr int LAYER_COUNT = 15;
    constexpr Point ANYWHERE = {640, 300};
    PlayedGame game{17};
    Span topLayer = {384, 896};
    int expectedScore = 0;
    for (int level = 1; level <= LAYER_COUNT; ++level)
    {
        EXPECT_EQ(game["level"], level);
        const Node* layer = nullptr;
        const auto isLayerAbove = [&]
        {
            layer = game.player.find("next_layer");
            return layer && std::abs(layer->x() - topLayer.middle()) < 8;
        };
        ASSERT_TRUE(game.player.waitFor(isLayerAbove));
        // A node's x is its middle. With a width of 512 and x at 645.3, the left edge is 389, and
        // {389, 896} is kept of {384, 896}.
        const int left = static_cast<int>(std::lround(layer->x() - static_cast<float>(topLayer.width()) / 2));
        const auto cut = Cut::of({left, left + topLayer.width()}, topLayer);
        ASSERT_TRUE(cut);
        game.player.tap(ANYWHERE);
        game.player.tap(ANYWHERE); // ignored, since the next layer isn't there yet
        game.player.wait(0.6);
        topLayer = cut->kept;
        expectedScore += 10 + cut->score;
        EXPECT_EQ(game["score"], expectedScore);
    }

    // The first layer is dropped far to the side, which leaves only a narrow one. The second misses it.
    for (int i = 0; i < 2; ++i)
    {
        const auto isLayerFarAside = [&]
        {
            const Node* const layer = game.player.find("next_layer");
            // topLayer isn't updated in this loop, so both distances count from the old middle.
            // With a width of 512, the first drop keeps at most 162 units, reaching 256 from that
            // middle. The next layer's inner edge is then at least 350 - 81 = 269 away, so it
            // misses on either side.
            return layer && std::abs(layer->x() - topLayer.middle()) > 350;
        };
        ASSERT_TRUE(game.player.waitFor(isLayerFarAside));
        game.player.tap(ANYWHERE);
        game.player.wait(0.6);
    }
    // The miss itself doesn't raise the level.
    EXPECT_EQ(game["level"], LAYER_COUNT + 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}
