/*
 * Checks the recipe's bookkeeping on its own, then plays the game through its visible pictures.
 * The played tests know the burger only by what a player could see: placeOfNext picks the lowest
 * wanted picture above the bun, catchOneOf keeps the finger under it until the score changes, and
 * isOnBurger tells afterwards which ingredient has landed. Coordinates grow to the right and
 * downwards, so a larger y is lower on the screen.
 */
#include "app/activity/space/zurirazadodado/Recipe.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <optional>
#include <set>

using namespace stage;
using namespace zurirazadodado;

namespace
{

// Quantities belong to the items by position: one bacon and two cheddar. A third cheddar is
// therefore refused below, just like pepper, which isn't in the recipe at all.
const Json RECIPE{
    {"items", Json::list({"bacon", "cheddar"})}, {"quantities", Json::list({1, 2})}, {"dummies", 2}};

} // namespace

TEST(ZurirAzaDodado, CountsWhatTheRecipeStillWants)
{
    Recipe recipe(RECIPE);
    EXPECT_TRUE(recipe.take("cheddar"));
    EXPECT_TRUE(recipe.take("cheddar"));
    EXPECT_FALSE(recipe.take("cheddar"));
    EXPECT_FALSE(recipe.take("pepper"));
    EXPECT_FALSE(recipe.isComplete());
    EXPECT_TRUE(recipe.take("bacon"));
    EXPECT_TRUE(recipe.isComplete());
    EXPECT_FALSE(recipe.isSpoilt(5));
    EXPECT_TRUE(recipe.isSpoilt(6));
}

TEST(ZurirAzaDodado, DropsTheRecipeTheTopBunAndOtherThings)
{
    Random random;
    // The choice is random, so it is drawn many times to catch a rule that is broken only now and
    // then.
    for (int i = 0; i < 50; ++i)
    {
        const auto ingredients = Recipe(RECIPE).fallingIngredients(
            {"bacon", "bottom_bun", "cheddar", "lettuce", "pepper", "pineapple", "top_bun"}, random);
        const std::set<std::string> kinds(ingredients.begin(), ingredients.end());
        // Two recipe items, the top bun and two dummies make five. An equal number of distinct
        // kinds shows that nothing is listed twice, although the recipe wants two cheddar.
        EXPECT_EQ(ingredients.size(), 5);
        EXPECT_EQ(kinds.size(), 5);
        for (const char* wanted : {"bacon", "cheddar", "top_bun"})
            EXPECT_TRUE(kinds.contains(wanted));
        EXPECT_FALSE(kinds.contains("bottom_bun"));
    }
}

namespace
{

class ZurirAzaDodadoTest : public testing::Test
{
protected:
    static constexpr float SLATE_WIDTH = 256, BUN_Y = 520;

    // The place of the lowest of `ingredients` that hasn't reached the bun yet.
    std::optional<Point> placeOfNext(const std::vector<std::string>& ingredients)
    {
        // Pictures up to SLATE_WIDTH from the left are left out, as they don't fall.
        std::optional<Point> lowest;
        for (const std::string& ingredient : ingredients)
            for (const Node* picture : game.player.findAll(ingredient))
                if (const Point place = game.player.visiblePart(*picture).center();
                    place.x > SLATE_WIDTH && place.y < BUN_Y && place.y > lowest.value_or(Point{}).y)
                    lowest = place;
        return lowest;
    }
    bool isOnBurger(const std::string& ingredient)
    {
        return std::ranges::any_of(game.player.findAll(ingredient),
                                   [this](const Node* picture)
                                   {
                                       const Point place = game.player.visiblePart(*picture).center();
                                       return place.x > SLATE_WIDTH && place.y > BUN_Y;
                                   });
    }
    // Holds the finger below the next of `ingredients` until the score changes.
    void catchOneOf(const std::vector<std::string>& ingredients)
    {
        const Json scoreBefore = game["score"];
        const auto followIngredient = [&]
        {
            // The condition also steers: each check moves the finger to the ingredient's present
            // x. While none is in view, the last press stays as it is.
            if (const auto place = placeOfNext(ingredients))
                Stage::get().press({place->x, 650});
            return game["score"] != scoreBefore;
        };
        EXPECT_TRUE(game.player.waitFor(followIngredient, 30));
        Stage::get().release();
    }

    PlayedGame game{53};
};

} // namespace

TEST_F(ZurirAzaDodadoTest, RewardsEachLayerAndTheBurger)
{
    std::vector<std::string> wanted = {"chorizo", "fried_egg", "pickled_onions"};
    for (int score = 10; score <= 30; score += 10)
    {
        catchOneOf(wanted);
        EXPECT_EQ(game["score"], score);
        // catchOneOf doesn't say which ingredient it caught. The landed one must go from the list,
        // or the next round might chase it again.
        std::erase_if(wanted, [&](const auto& name) { return isOnBurger(name); });
    }
    catchOneOf({"top_bun"});
    // The three layers gave 30 points, so closing the finished burger adds 20.
    EXPECT_EQ(game["score"], 50);
    EXPECT_EQ(game["level"], 2);
    game.player.wait(3);
    EXPECT_TRUE(game.player.sees("lettuce"));
}

TEST_F(ZurirAzaDodadoTest, TakesPointsForABurgerClosedTooEarlyAndEndsWithTheClock)
{
    catchOneOf({"fried_egg"});
    // This wait ends on a loss of points too, as catchOneOf looks for any change of the score,
    // here from 10 down to 0.
    catchOneOf({"top_bun"});
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["level"], 1);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 130));
}
