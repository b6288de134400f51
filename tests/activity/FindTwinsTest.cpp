#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <map>

using namespace stage;

namespace
{

class FindTwinsTest : public testing::Test
{
protected:
    static constexpr double LOOK_TIME = 1;

    // Waits until the cards are face down, or the time is up. Returns where the cards of each pair lie.
    std::vector<std::vector<Point>> rememberPairs()
    {
        std::map<std::string, std::vector<Point>> places;
        game.player.wait(LOOK_TIME);
        for (const Node* const card : game.player.findAll("card_*"))
            places[card->pictureName()].push_back(game.player.visiblePart(*card).center());
        game.player.waitFor([&] { return !game.player.sees("card_*") || !game.isAt("play"); });
        game.player.wait(0.3);
        std::vector<std::vector<Point>> pairs;
        for (auto& [picture, pair] : places)
            pairs.push_back(std::move(pair));
        return pairs;
    }
    std::size_t faceUpCount() { return game.player.findAll("card_*").size(); }

    PlayedGame game{47};
};

} // namespace

TEST_F(FindTwinsTest, DealsOnePairMoreUpToSix)
{
    int foundCount = 0;
    for (int level = 1; game.isAt("play"); ++level)
    {
        const auto pairs = rememberPairs();
        if (!game.isAt("play"))
            break;
        EXPECT_EQ(game["level"], level);
        EXPECT_EQ(pairs.size(), std::min(level + 1, 6));
        for (const auto& pair : pairs)
        {
            foundCount += game.isAt("play");
            game.player.tap(pair[0]);
            game.player.tap(pair[1]);
        }
        game.player.wait(2.5); // until the next cards are in their places
    }
    EXPECT_GT(game["level"].integer(), 6);
    EXPECT_EQ(game["score"], 10 * foundCount);
}

TEST_F(FindTwinsTest, CountsFoundPairsOnlyAndLetsQuickFingersGoOn)
{
    const auto pairs = rememberPairs();
    game.player.tap(pairs[0][0]);
    game.player.tap(pairs[1][0]);
    game.player.tap(pairs[0][0]); // has no effect, since the card is still face up
    game.player.tap(pairs[0][1]);
    game.player.tap(pairs[1][1]); // now four cards are face up
    game.player.wait(0.4);
    EXPECT_EQ(faceUpCount(), 4);
    game.player.wait(2);
    EXPECT_EQ(faceUpCount(), 0);
    EXPECT_EQ(game["level"], 1);
    EXPECT_EQ(game["score"], 0);

    // A card looks narrow while it turns, but can be touched anywhere in its place.
    game.player.tap(pairs[0][0]);
    game.player.tap(pairs[1][0]);
    game.player.wait(LOOK_TIME + 0.2);
    game.player.tap(pairs[0][0] + Point{60, 0});
    game.player.tap(pairs[0][1]);
    EXPECT_EQ(game["score"], 10);
    game.player.wait(2);
    EXPECT_EQ(faceUpCount(), 2);

    // When the run ends, no card stops half turned.
    game.player.waitFor([&] { return game["time"] == 1; }, 120);
    game.player.wait(0.8);
    game.player.tap(pairs[1][0]);
    game.player.wait(1);
    EXPECT_FALSE(game.isAt("play"));
    EXPECT_EQ(faceUpCount(), 3);
}
