/*
 * These tests cover a game in which rocks are shown for a while and then hidden, and a rail has to
 * be drawn from the train to its home around them. The map maker is checked by searching a way
 * through many maps. In the played tests, the map is read off the pictures while the rocks are
 * visible, a way is searched in that copy, and the line is drawn once they are gone.
 */
#include "app/activity/memory/railroadmap/Map.h"
#include "app/kit/Astar.h"
#include "app/kit/PipeField.h"
#include "tests/support/Lines.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace railroadmap;

namespace
{

bool isAmong(const std::vector<Cell>& cells, Cell cell)
{
    return std::ranges::find(cells, cell) != cells.end();
}

// A way round the rocks, if there is one.
std::vector<Cell> findWay(const Map& map)
{
    // Rocks are made very dear instead of impassable. A way without rocks costs at most 35 on a
    // field of 6 by 6 cells, so a cost of 10000 or more means that the way crosses a rock, and no
    // way is returned.
    constexpr double ROCK_COST = 10000;
    const auto cost = [&map](Cell, Cell to) { return isAmong(map.rocks, to) ? ROCK_COST : 1; };
    const auto way = Astar(map.size, Astar::Shape::SQUARE, cost).search(map.ends[0], map.ends[1]);
    return way && way->cost < ROCK_COST ? way->cells : std::vector<Cell>();
}

class RailroadMapTest : public testing::Test
{
protected:
    // Waits until the rocks of the new map hide. Returns the map with the rocks.
    Map remember()
    {
        game.player.waitFor([this] { return game["time"] != 0; });
        const auto cellsOf = [this](const char* pictureName)
        {
            std::vector<Cell> cells;
            for (const Node* const piece : game.player.findAll(pictureName))
                cells.push_back(grid().cellAt(piece->position()));
            return cells;
        };
        // The pictures must be read before the next wait, which ends only when no rock can be
        // seen.
        const Map map{grid(), {{cellsOf("icon_train")[0], cellsOf("icon_home")[0]}}, cellsOf("icon_blocked")};
        game.player.waitFor([this] { return !game.player.sees("icon_blocked"); });
        game.player.wait(0.1);
        return map;
    }
    void layRail(const std::vector<Cell>& cells)
    {
        drawLine(game.player, *game.player.find("floor_tile"), grid(), cells);
        game.player.wait(3); // until the next map is there
    }
    Grid grid()
    {
        // The field grows with the level, so the side is measured from the tile on each call
        // instead of being stored.
        const auto sideLength = std::lround(game.player.find("floor_tile")->width() / PipeField::CELL_SIZE);
        return {static_cast<int>(sideLength), static_cast<int>(sideLength), PipeField::CELL_SIZE};
    }

    PlayedGame game{32};
};

} // namespace

TEST(RailroadMaps, LeaveAWayRoundEverMoreRocks)
{
    Random random;
    for (int i = 0; i < 600; ++i)
    {
        // The levels 1 to 6 come round 100 times each. The rocks go from 3 at level 1 to 7 from
        // level 5 on.
        const int level = i % 6 + 1;
        const Map map = makeMap(level, random);
        EXPECT_EQ(map.rocks.size(), std::min(level + 2, 7));
        EXPECT_EQ(map.size.cols, level < 4 ? 5 : 6);
        const auto way = findWay(map);
        ASSERT_FALSE(way.empty());
        EXPECT_NE(map.ends[0].row, map.ends[1].row);
        for (const Cell rock : map.rocks)
            EXPECT_EQ(std::ranges::count(map.rocks, rock), 1);
        for (const Cell end : map.ends)
            EXPECT_FALSE(isAmong(map.rocks, end));
    }
}

TEST_F(RailroadMapTest, EarnsTenForEachRailUntilTheTimeIsUp)
{
    constexpr int MAP_COUNT = 12;
    for (int level = 1; level <= MAP_COUNT; ++level)
    {
        EXPECT_EQ(game["level"], level);
        const Map map = remember();
        EXPECT_EQ(map.rocks.size(), std::min(level + 2, 7));
        layRail(findWay(map));
        EXPECT_EQ(game["score"], 10 * level);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 90));
    EXPECT_EQ(game["score"], 10 * MAP_COUNT);
}

TEST_F(RailroadMapTest, TakesFivePointsForARockUnderTheRailAndRepeatsTheLevel)
{
    layRail(findWay(remember()));
    EXPECT_EQ(game["score"], 10);
    const Map map = remember();
    const auto [train, station] = map.ends;
    // The level 2 map must have a rock in column 1, as the iterator is read unchecked.
    const Cell rock = *std::ranges::find(map.rocks, 1, &Cell::col);
    // These are the corners of the line: along the train's row to column 1, through the rock to
    // column 3, then to the station's row.
    layRail({train, {1, train.row}, rock, {3, rock.row}, {3, station.row}, station});
    EXPECT_EQ(game["score"], 10 - 5);
    EXPECT_EQ(game["level"], 2);
    // Four rocks are the number of level 2, so the level was repeated; level 3 would have five.
    EXPECT_EQ(remember().rocks.size(), 4);
}
