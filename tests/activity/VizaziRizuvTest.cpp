/*
 * Shows that the river can be passed at various lane distances, and plays the game once with
 * steering and once without. The first test explores River itself by copying it wherever the hero
 * could change lanes; the others work from the pictures and the score on the stage.
 */
#include "app/activity/attention/vizazirizuv/River.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <cmath>
#include <map>

using namespace stage;
using vizazirizuv::River;

namespace
{

// Follows all ways through the river side by side. Returns the highest level that one of them reaches.
int furthestLevel(const River& start, int levelCount)
{
    std::vector<River> ways = {start};
    int level = 1;
    while (level <= levelCount && !ways.empty())
    {
        // Ways that agree in both values are merged. Otherwise their number could double with each
        // step.
        std::map<std::pair<float, float>, River> nextWays; // by heroY() and heroShift()
        // Set by whichever way reports the new level, so that the level rises once for the step
        // and not once for each way.
        bool isNewLevel = false;
        const auto follow = [&](River way)
        {
            const River::StepResult result = way.advance();
            isNewLevel |= result == River::StepResult::NEW_LEVEL;
            if (result != River::StepResult::CRASH)
                nextWays.emplace(std::pair{way.heroY(), way.heroShift()}, way);
        };
        for (const River& way : ways)
        {
            follow(way);
            // Each way goes on in its lane and, where a change is possible, also as a copy that
            // changes.
            if (River otherWay = way; otherWay.changeLane())
                follow(otherWay);
        }
        ways.clear();
        for (auto& [key, way] : nextWays)
            ways.push_back(std::move(way));
        level += isNewLevel;
    }
    // At most levelCount + 1, which means that all levels were passed; less if every way has
    // crashed.
    return level;
}

} // namespace

TEST(VizaziRizuv, CanBePassedOnEveryScreen)
{
    const std::vector<Size> boatSizes(10, {128, 78});
    for (const float laneDistance : {160, 232, 352})
        for (int seed = 0; seed < 6; ++seed)
            EXPECT_EQ(furthestLevel(River(Random(seed), {128, 62}, boatSizes, laneDistance), 10), 11)
                << laneDistance << ", " << seed;
}

TEST(VizaziRizuv, CountsEveryTileButTheLastOfALevel)
{
    PlayedGame game{58};
    game.player.wait(1);
    while (game.isAt("play"))
    {
        const Point hero = game.player.placeOf("hero_boat");
        // Looks for a boat whose distance ahead of the hero is between minX and maxX. Less than 60
        // up or down counts as the hero's own lane.
        const auto isNear = [&](bool isOwnLane, float minX, float maxX)
        {
            for (const Node* const boat : game.player.findAll("enemy_*"))
                if (const Point offset = boat->toStage(boat->pivot()) - hero;
                    (std::abs(offset.y) < 60) == isOwnLane && offset.x > minX && offset.x < maxX)
                    return true;
            return false;
        };
        // Changes lanes only if a boat is close ahead and the other lane is free, also a little
        // behind the hero.
        if (isNear(true, 0, 420) && !isNear(false, -120, 200))
            game.player.tap({640, 360});
        game.player.wait(0.02);
    }
    EXPECT_EQ(game["trial"], 1);
    EXPECT_EQ(game["score"], 10 * 49 * 2);
}

TEST(VizaziRizuv, EndsWithTheThirdCrash)
{
    PlayedGame game{58};
    int score = 0, crashCount = 0;
    while (game.isAt("play"))
    {
        game.player.wait(0.02);
        const int newScore = game["score"].integer();
        // The score falls only by a crash, so each drop between two looks counts as one.
        crashCount += newScore < score;
        score = newScore;
    }
    EXPECT_EQ(crashCount, 2); // the third crash costs nothing
    EXPECT_GT(score, 0);
}
