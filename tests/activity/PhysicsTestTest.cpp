/*
 * Checks the solid shapes of obstacles from two games and plays one round of the game with the
 * piggy. The shapes are tested in a bare physics world, by size and by a point that must lie
 * inside. The round drags a way over the box to the home, starts the run, and then asks for
 * another valley. Places are read from the screen because the valley can differ.
 */
#include "app/activity/space/physicstest/Game.h"
#include "app/activity/space/zeredodazadarad/Map.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;

TEST(CliffObstacles, AreSolidWhereTheirPicturesAre)
{
    struct Case
    {
        const space::Obstacles& obstacles;
        std::string name;
        Size size;
        Point innerPoint;
    };
    const std::vector<Case> cases = {
        {zeredodazadarad::OBSTACLES, "obstacle_tree", {152, 181}, {75, 40}},
        {zeredodazadarad::OBSTACLES, "obstacle_bush", {107, 45}, {50, 20}},
        {zeredodazadarad::OBSTACLES, "obstacle_box", {60, 60}, {30, 30}},
        {zeredodazadarad::OBSTACLES, "obstacle_barrel", {68, 89}, {34, 60}},
        {zeredodazadarad::OBSTACLES, "obstacle_mushroom", {48, 54}, {24, 30}},
        {zeredodazadarad::OBSTACLES, "obstacle_tree2", {98, 127}, {50, 40}},
        {zeredodazadarad::OBSTACLES, "obstacle_ladder", {63, 116}, {30, 60}},
        {physicstest::OBSTACLES, "obstacle_tree", {152, 181}, {75, 40}},
        {physicstest::OBSTACLES, "obstacle_bush", {107, 42}, {50, 20}},
        {physicstest::OBSTACLES, "obstacle_box", {60, 60}, {30, 30}},
        {physicstest::OBSTACLES, "obstacle_ladder", {62, 178}, {30, 90}},
    };
    Stage stage({});
    for (const Case& test : cases)
    {
        World world(stage.steps());
        const Point place{200, 300};
        const auto body = test.obstacles.createBody(test.name, world, place);
        EXPECT_EQ(test.obstacles.sizeOf(test.name).width, test.size.width) << test.name;
        EXPECT_EQ(test.obstacles.sizeOf(test.name).height, test.size.height) << test.name;
        // The inner point counts from the obstacle's own corner: for the tree, (275, 340) is solid
        // in the world. The next check proves that the body stands at its place and not at the
        // origin.
        EXPECT_TRUE(body->contains(place + test.innerPoint)) << test.name;
        EXPECT_FALSE(body->contains(test.innerPoint)) << test.name;
    }
}

TEST(PhysicsTest, RollsThePiggyHomeAndGoesOnWithAnotherValley)
{
    PlayedGame game(78);
    // Measured anew at each call, as the home moves with a new valley.
    const auto homeFoot = [&]
    {
        const Rect home = game.player.visiblePart(*game.player.find("icon_home"));
        return Point{home.center().x, home.bottom()};
    };
    const auto isHome = [&] { return (game.player.placeOf("piggy") - homeFoot()).length() < 40; };
    const Rect box = game.player.visiblePart(*game.player.find("obstacle_box"));
    // Smaller values are higher up, so this takes the higher of two lines: a box top at 150 gives
    // 145, one at 300 gives 190.
    const float overBoxY = std::min(190.f, box.top() - 5);
    game.player.drag({129, 193}, {720, overBoxY}, 0.5);
    game.player.drag({720, overBoxY}, {1088, homeFoot().y - 2}, 0.5);
    game.player.tap("GO");
    EXPECT_TRUE(game.player.waitFor(isHome, 20));
    game.player.wait(2);
    // Being near the home once is not enough; the piggy must still be there two seconds later.
    EXPECT_TRUE(isHome());

    const float oldHomeY = homeFoot().y;
    EXPECT_TRUE(game.player.waitFor(
        [&]
        {
            // Each try of the wait taps again, since another valley may happen to have its home at
            // the same height.
            game.player.tap("Retry");
            return homeFoot().y != oldHomeY;
        }));
    EXPECT_FALSE(isHome());
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["time"], 100);
}
