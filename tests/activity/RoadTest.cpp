/*
 * These tests check a curving road with rocks and construction blocks, shared by more than one
 * game. The course is tested step by step without a picture. The driver used in the played tests
 * looks at the screen every 0.05 seconds, and for each new thing it steers into or out of its lane
 * once.
 */
#include "app/activity/attention/shared/RoadCourse.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace stage;
using attention::RoadCourse;

namespace
{

constexpr int FAR_LINE = RoadCourse::LINES - 1;

// Drives for `seconds`, or until the run has two seconds left. Hits everything called `wantedName` and avoids
// all else. Returns how many things were hit.
int hitAll(const char* wantedName, PlayedGame& game, double seconds = 1000)
{
    int hitCount = 0;
    bool isComing = false;
    for (const double end = Stage::get().now() + seconds;
         game["time"].integer() > 2 && Stage::get().now() < end;)
    {
        game.player.wait(0.05);
        const Node* const rock = game.player.find("obstacle_*");
        const Node* const block = game.player.find("icon_construction");
        const Node* const thing = rock ? rock : block;
        // A thing stays in sight for many looks, but only the first one may steer. When nothing is
        // there, the flag is cleared for the next thing.
        if (!thing || std::exchange(isComing, true))
        {
            isComing = thing;
            continue;
        }
        const Node* const sign = game.player.find("icon_sign");
        // Lanes are 100 units apart at the sign, so a sign 100 left of the centre means lane -1.
        const float lane =
            std::round((game.player.visiblePart(*sign).center().x - Stage::WIDTH / 2) / 100); // -1, 0 or 1
        const bool isWanted = thing == game.player.find(wantedName);
        hitCount += isWanted;
        // To avoid a thing, the middle lane is left for the right one, and the side lanes for the
        // middle.
        const float goalLane = isWanted ? lane : lane == 0 ? 1 : 0;
        // Two taps reach the left lane from any of the three, so the present lane need not be
        // known.
        for (int i = 0; i < 2; ++i) // all the way to the left, and from there to `goalLane`
            game.player.tap({1, 600});
        for (float currentLane = -1; currentLane < goalLane; ++currentLane)
            game.player.tap({Stage::WIDTH - 1, 600});
    }
    return hitCount;
}

} // namespace

TEST(Road, CurvesInTurnsAndMovesEvenly)
{
    Random random(3);
    RoadCourse course(random, 180, 12);
    int curveCount = 0, leftCurveCount = 0;
    float lastBend = 0;
    for (int step = 1; step <= 300 * 40; ++step)
    {
        const float bendBefore = course.bendAt(FAR_LINE, 1);
        course.advance();
        const float bend = course.bendAt(FAR_LINE, 0);
        // The end of one step must meet the start of the next, or the road would jump.
        EXPECT_NEAR(bend, bendBefore, 0.01f) << step;
        EXPECT_TRUE(step > 151 || bend == 0);
        EXPECT_EQ(course.bendAt(0, 0), 0);
        // Only the step that passes 223 counts, so a curve held for many steps is counted once.
        if (std::abs(bend) > 223 && std::abs(lastBend) <= 223)
        {
            ++curveCount;
            leftCurveCount += bend < 0;
        }
        lastBend = bend;
    }
    // 12000 steps at 300 for each curve make 40.
    EXPECT_NEAR(curveCount, 40, 1);
    EXPECT_GT(leftCurveCount, 8);
    EXPECT_LT(leftCurveCount, 32);
}

TEST(Road, IsClearedOfRocksAndKeepsItsBlocks)
{
    PlayedGame game{18};
    const int rockCount = hitAll("obstacle_*", game);
    EXPECT_GT(rockCount, 18);
    EXPECT_EQ(game["score"], 10 * rockCount);
}

TEST(Road, NeverTakesTheScoreBelowZero)
{
    PlayedGame game{18};
    EXPECT_GT(hitAll("icon_construction", game), 8);
    EXPECT_EQ(game["score"], 0);
}

TEST(Road, HasNoEndAndNoScoreAsAPrototype)
{
    PlayedGame game{77};
    // The drive lasts 150 seconds, longer than the 100 shown, and the clock must still stand at
    // 100 afterwards.
    EXPECT_GT(hitAll("obstacle_*", game, 150), 40);
    EXPECT_TRUE(game.isAt("play"));
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["time"], 100);
}
