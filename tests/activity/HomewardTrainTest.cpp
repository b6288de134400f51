/*
 * Finds the way to each home by trying out the switches, then plays by setting them ahead of the
 * trains. findRoutes() sends a trip through every combination, and guide() compares the next cell
 * of a train's route with `road` and taps the switch if it stands wrong. `road` is a copy of the
 * game's railroad that the tests keep up to date themselves: guide() changes it with each tap, and
 * startNextLevel() resets it.
 */
#include "app/activity/imagination/homewardtrain/Train.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace homewardtrain;

namespace
{

Json villageMap()
{
    const auto document =
        Xml::parse(readTextFile("assets/imagination/homewardtrain/homewardtrain_data.xml").value());
    return Json::parse(document->child("railroad").text()).value();
}

// The way to a home: its cells, and for each whether a switch there must be bent.
struct Route
{
    std::vector<Cell> cells;
    std::vector<bool> areBent;
};

std::vector<Route> findRoutes()
{
    constexpr int SWITCH_COUNT = 5;
    std::vector<Route> routes(6);
    // Five switches give 32 combinations for six homes, so several lead to the same home. The last
    // one found is kept, which does no harm, as a route holds only the switches it passes.
    for (int switchBits = 0; switchBits < 1 << SWITCH_COUNT; ++switchBits)
    {
        Road road(villageMap());
        int switchCount = 0;
        // Bit n belongs to the n-th switch in the order of the tiles. The value 5, or 00101, bends
        // the first and the third.
        for (const Road::Tile& tile : road.tiles())
            if (tile.isSwitch())
                road.switchAt(tile.cell)->isBent = switchBits >> switchCount++ & 1;
        EXPECT_EQ(switchCount, SWITCH_COUNT);
        Route route;
        Trip trip(road);
        // Notes the first cell before the trip moves. One advance is short enough to stay within a
        // cell, so a cell is added only when it differs from the last.
        do
            if (route.cells.empty() || route.cells.back() != trip.cell())
            {
                route.cells.push_back(trip.cell());
                route.areBent.push_back(road.at(trip.cell()).isBent);
            }
        while (trip.advance(0.1f));
        // A trip has to end at a home, since the index is read without a check.
        routes[*road.at(trip.cell()).homeIndex] = route;
    }
    return routes;
}

class HomewardTrainTest : public testing::Test
{
protected:
    std::vector<const Train*> trains()
    {
        std::vector<const Train*> trains;
        // Counts a car only if its picture hangs directly from a Train.
        for (const Node* const picture : game.player.findAll("iso_car_*"))
            if (const auto* train = dynamic_cast<const Train*>(picture->parent()))
                trains.push_back(train);
        return trains;
    }
    // Sets the switch just ahead of the train, if there is one.
    void guide(const Train& train)
    {
        const auto& [cells, areBent] = routes[train.homeIndex()];
        // A train in the last cell of its route gets an index equal to the route's length, and one
        // that isn't on the route gets one more. Both leave the function below.
        const auto nextIndex = std::ranges::find(cells, train.cell()) - cells.begin() + 1;
        if (nextIndex >= static_cast<int>(cells.size()))
            return;
        if (Road::Tile* const tile = road.switchAt(cells[nextIndex]);
            tile && tile->cell == cells[nextIndex] && tile->isBent != areBent[nextIndex])
        {
            // Without this, the next call a moment later would still find the switch wrong and tap
            // it back.
            tile->isBent = areBent[nextIndex];
            constexpr Point MISS_OFFSET = {15, -45}; // how far the thumb misses the switch
            game.player.tap(
                train.parent()->toStage(LANE_GRID.middleOf(tile->cell + Road::TURNTABLE_STEP) + MISS_OFFSET));
        }
    }
    void startNextLevel()
    {
        game.player.until("PLAY");
        game.player.wait(1.2);
        game.player.tap("PLAY");
        game.player.waitFor([&] { return game.isAt("play"); });
        // The new level starts with the switches as the map has them, whatever was tapped before.
        road = Road(villageMap());
    }

    const std::vector<Route> routes = findRoutes();
    Road road{villageMap()}; // with its switches set like those of the game
    PlayedGame game{35};
};

} // namespace

TEST_F(HomewardTrainTest, BringsEveryCarHome)
{
    // The scores add up over the levels: 60, 300 and 840.
    const int expectedScores[] = {60, 60 + 240, 60 + 240 + 540};
    for (int level = 1; level <= 3; ++level)
    {
        while (game.isAt("play"))
        {
            for (const Train* const train : trains())
                guide(*train);
            game.player.wait(0.1);
        }
        EXPECT_EQ(game["score"], expectedScores[level - 1]);
        if (level < 3)
            startNextLevel();
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 840);
}

TEST_F(HomewardTrainTest, TurnsNoSwitchUnderACar)
{
    const Cell switchCell = {5, 0};
    game.player.wait(1);
    const auto train = trains().front();
    const auto tapSwitch = [&] { game.player.tap(train->parent()->toStage(LANE_GRID.middleOf(switchCell))); };
    game.player.waitFor([&] { return train->cell() == switchCell; });
    tapSwitch();
    // The picture is still there, so the tap had no effect while the car stood on the switch.
    // After 1.1 seconds the same tap makes it disappear.
    EXPECT_EQ(game.player.findAll("road_0302").size(), 1);
    game.player.wait(1.1);
    tapSwitch();
    EXPECT_TRUE(game.player.findAll("road_0302").empty());
}

TEST(HomewardTrain, HidesNothingBehindItsTrees)
{
    const Json map = villageMap();
    const Road road(map);
    std::vector<Cell> takenCells = road.homes();
    takenCells.push_back(road.school());
    for (const Road::Tile& tile : road.tiles())
        takenCells.push_back(tile.cell);
    // Without this check, an empty list would let the loop below pass.
    EXPECT_EQ(map["stuffs"].size(), 38);
    // A thing at {4, 7} must keep clear of the road, the homes and the school in its own cell and
    // in {3, 6}, {3, 7} and {4, 6}.
    for (const Json& thing : map["stuffs"].items())
        for (const Cell offset : {Cell{0, 0}, Cell{-1, -1}, Cell{-1, 0}, Cell{0, -1}})
        {
            const Cell cell = Cell{thing[1].integer(), thing[2].integer()} + offset;
            EXPECT_EQ(std::ranges::find(takenCells, cell), takenCells.end()) << thing.dump();
        }
}
