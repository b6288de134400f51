/*
 * Checks that a piggy gets home over a cliff on lines drawn by the player. `WINNING_LINES` holds a
 * set of lines for each level, in the order of the levels in the data file. One test feeds them as
 * points to a `Course` and advances a `Stage` by hand, while the fixture drags the same lines in
 * the played game. The remaining tests cover the types of the wall tiles and the score after falls
 * and retries.
 */
#include "app/activity/space/shared/Course.h"
#include "app/activity/space/zeredodazadarad/Map.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

using namespace stage;
using namespace zeredodazadarad;

namespace
{

struct Line
{
    Point from, to;
};

// The same numbers serve as points on a course and as places to drag between on the stage. Level 1
// is at index 0.
const std::vector<std::vector<Line>> WINNING_LINES = {
    {{{129, 258}, {447, 255}}, {{577, 267}, {895, 319}}},
    {{{129, 258}, {447, 238}}, {{449, 239}, {767, 255}}, {{769, 256}, {1087, 319}}},
    {{{129, 194}, {447, 196}}, {{513, 228}, {767, 315}}, {{769, 316}, {1087, 319}}},
    {{{129, 322}, {447, 290}}, {{513, 301}, {767, 357}}, {{769, 358}, {1087, 319}}},
    {{{129, 194}, {447, 237}}, {{577, 322}, {767, 263}}, {{769, 264}, {1087, 255}}},
    {{{129, 322}, {447, 277}}, {{449, 278}, {703, 296}}, {{769, 330}, {1087, 319}}},
    {{{129, 386}, {447, 342}}, {{449, 343}, {767, 280}}, {{769, 281}, {1087, 319}}},
};

// The points that a mouse reports along a line: one every few units, with whole numbers as coordinates.
std::vector<Point> pointsOf(Line line, bool isBackward)
{
    constexpr float POINT_DISTANCE = 5;
    const Point movement = line.to - line.from;
    const int stepCount = static_cast<int>(movement.length() / POINT_DISTANCE);
    std::vector<Point> points;
    for (int i = 0; i <= stepCount; ++i)
    {
        // Runs from 0 to 1, or from 1 to 0 when drawn backward, so both ends are included and the
        // two directions give the same points in opposite order.
        const float fraction =
            static_cast<float>(isBackward ? stepCount - i : i) / static_cast<float>(stepCount);
        const Point point = line.from + movement * fraction;
        points.push_back({std::round(point.x), std::round(point.y)});
    }
    return points;
}

std::vector<Map> maps()
{
    std::vector<Map> maps;
    const auto document =
        Xml::parse(readTextFile("assets/space/zeredodazadarad/zeredodazadarad_data.xml").value());
    // The text of each level is JSON. The order of the levels is kept, as the tests match maps and
    // lines by index.
    for (const Xml& level : document->children("level"))
        maps.emplace_back(Json::parse(level.text()).value());
    return maps;
}

} // namespace

TEST(ZeredOdazadarad, CanBeWonWithLinesFromEitherSide)
{
    Stage stage({});
    const auto levels = maps();
    // Stops the test here if the sizes differ, since the loop uses the same index for both lists.
    ASSERT_EQ(levels.size(), WINNING_LINES.size());
    for (std::size_t level = 0; level < levels.size(); ++level)
        for (const bool isBackward : {false, true})
        {
            // Each direction gets a new piggy and a new course, so no line is left from the run
            // before. The piggy is declared first and so outlives the course that refers to it.
            const auto piggy = make<Node>();
            space::Course course(stage.steps(), levels[level].cliff, OBSTACLES, *piggy);
            for (const Line line : WINNING_LINES[level])
                course.addLine(pointsOf(line, isBackward));
            course.roll(levels[level].spin);
            // The time limit ends the loop when the piggy neither gets home nor falls, for example
            // because it comes to rest. It allows about 1200 steps.
            for (const double endTime = stage.now() + 20;
                 !course.isHome() && !course.hasFallen() && stage.now() < endTime;)
                stage.advance(1. / 60);
            EXPECT_TRUE(course.isHome()) << "level " << level + 1 << (isBackward ? ", drawn backward" : "");
        }
}

TEST(ZeredOdazadarad, FitsEachTileOfRockToItsNeighbours)
{
    const Stage stage({});
    const space::Cliff cliff({1, 3}, {18, 5});
    // Pairs of a cell, as column and row, and its expected type. The last cell is given through
    // `cliff.rows`, so it stays in the bottom row whatever the height of the cliff.
    const std::vector<std::pair<Cell, int>> expectedTypes = {
        {{0, 0}, 11},  {{19, 0}, 14}, {{0, 4}, 16}, {{1, 4}, 1},
        {{19, 6}, 17}, {{17, 6}, 4},  {{18, 6}, 5}, {{0, cliff.rows - 1}, 11}};
    for (const auto& [cell, type] : expectedTypes)
        EXPECT_EQ(cliff.getWallType(cell), type) << cell.col << ", " << cell.row;
}

namespace
{

class ZeredOdazadaradTest : public testing::Test
{
protected:
    // Draws the lines one after the other and sets the piggy off. An empty list lets it run with
    // no line at all, which makes it fall.
    void tryToCross(const std::vector<Line>& lines)
    {
        game.player.until("RUN");
        for (const Line line : lines)
            game.player.drag(line.from, line.to, 0.5);
        game.player.tap("RUN");
    }

    PlayedGame game{36};
};

} // namespace

TEST_F(ZeredOdazadaradTest, AddsSevenValleysAndTenTimesTheSecondsLeft)
{
    for (int level = 1; level <= 7; ++level)
    {
        EXPECT_EQ(game["level"], level);
        tryToCross(WINNING_LINES[level - 1]);
        EXPECT_TRUE(game.player.waitFor([&] { return game["score"] == 20 * level; }, 20));
        game.player.wait(1.4); // until the next valley is there
    }
    // Seven valleys at 20 points make 140, and the seconds left are added on top.
    EXPECT_EQ(game["score"], 140 + 10 * game["time"].integer());
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

// A won valley gives 20 points, then the fall and the retry take 5 each, which leaves 15 and then
// 10. The level stays at 2 both times.
TEST_F(ZeredOdazadaradTest, TakesPointsForAFallAndForGivingUp)
{
    tryToCross(WINNING_LINES[0]);
    EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == 2; }, 20));
    tryToCross({});
    EXPECT_TRUE(game.player.waitFor([&] { return game["score"] == 15; }, 10));
    // Only the first of the three lines for this level, so the piggy can't get home and the run
    // has to be given up.
    tryToCross({WINNING_LINES[1][0]});
    game.player.until("RETRY");
    game.player.tap("RETRY");
    EXPECT_EQ(game["score"], 10);
    EXPECT_EQ(game["level"], 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 310));
    // No seconds are paid when the time has run out.
    EXPECT_EQ(game["score"], 10);
}
