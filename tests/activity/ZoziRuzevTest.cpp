#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

class ZoziRuzevTest : public testing::Test
{
protected:
    // The model comes first, then the row from left to right.
    std::vector<Node*> paintings()
    {
        game.player.waitFor([&] { return game.player.findAll("source").size() == 5; });
        game.player.wait(0.8);
        return game.player.findAll("source");
    }
    static std::vector<std::string> picturesOf(const Node& painting)
    {
        std::vector<std::string> names;
        for (const auto& part : painting.parent()->children())
            names.push_back(part->pictureName());
        return names;
    }
    void tapOne(bool isGenuine)
    {
        const auto all = paintings();
        const auto model = picturesOf(*all[0]);
        EXPECT_NE(picturesOf(*all[1]), model); // never at the far left
        int noGenuine = 0;
        Point place;
        for (std::size_t i = 1; i < all.size(); ++i)
        {
            const bool isLikeModel = picturesOf(*all[i]) == model;
            noGenuine += isLikeModel;
            if (isLikeModel == isGenuine)
                place = game.player.seenPart(*all[i]).center();
        }
        EXPECT_EQ(noGenuine, 1);
        game.player.tap(place);
        game.player.tap(place); // too late
    }

    PlayedGame game{29};
};

} // namespace

TEST_F(ZoziRuzevTest, DealsPicturesUntilTheTimeIsUp)
{
    tapOne(false);
    EXPECT_EQ(game["score"], 0);
    game.player.wait(3.5);
    for (int level = 2; level <= 11; ++level) // through all pictures
    {
        EXPECT_EQ(game["level"], level);
        tapOne(true);
        EXPECT_EQ(game["score"], 20 * (level - 1));
        game.player.wait(2.5);
    }
    tapOne(false);
    EXPECT_EQ(game["score"], 195);
    game.player.waitFor([&] { return game.isAt("game_over"); }, 100);
    EXPECT_TRUE(game.isAt("game_over"));
    EXPECT_EQ(game["score"], 195);
}
