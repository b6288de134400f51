#include "app/activity/imagination/parkinglot/Car.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

using namespace stage;
using parkinglot::Car;
using parkinglot::Lot;

namespace
{

// The places of all cars, a letter for each.
std::string placesIn(const Lot& lot)
{
    std::string places;
    for (const Lot::Car& car : lot.cars())
        places += static_cast<char>('a' + car.offset());
    return places;
}

// The cars' places along a shortest way out.
std::vector<std::string> solve(Lot lot)
{
    const auto arrange = [&lot](const std::string& places)
    {
        for (std::size_t i = 0; i < places.size(); ++i)
            lot.moveTo(static_cast<int>(i), places[i] - 'a');
    };
    return shortestSolution(
        placesIn(lot),
        [&](const std::string& places)
        {
            arrange(places);
            std::vector<std::string> states;
            for (std::size_t i = 0; i < places.size(); ++i)
            {
                const auto [from, to] = lot.reachOf(static_cast<int>(i));
                for (int offset = from; offset <= to; ++offset)
                    if (std::string moved = places; offset != places[i] - 'a')
                    {
                        moved[i] = static_cast<char>('a' + offset);
                        states.push_back(moved);
                    }
            }
            return states;
        },
        [&](const std::string& places)
        {
            arrange(places);
            return lot.isSolved();
        });
}

ActivityDocument readDocument()
{
    return ActivityDocument(
        *Xml::parse(readTextFile("assets/imagination/parkinglot/parkinglot_data.xml").value()));
}

class ParkingLotTest : public testing::Test
{
protected:
    // Drags car after car along the shortest way out; returns how many drags that took.
    std::size_t driveOut(int level)
    {
        Lot lot(document.level(level).json);
        const auto way = solve(lot);
        for (std::size_t i = 1; i < way.size(); ++i)
            for (std::size_t carIndex = 0; carIndex < way[i].size(); ++carIndex)
                if (way[i][carIndex] != way[i - 1][carIndex])
                {
                    const Point from = Car::middleOf(lot.cars()[carIndex]);
                    lot.moveTo(static_cast<int>(carIndex), way[i][carIndex] - 'a');
                    drag(from, Car::middleOf(lot.cars()[carIndex]));
                }
        return way.size() - 1;
    }
    void drag(Point from, Point to)
    {
        const Node& ground = *game.player.findAll("tile_ground").front();
        game.player.drag(ground.toStage(from), ground.toStage(to), 0.2);
    }

    const ActivityDocument document = readDocument();
    PlayedGame game{42};
};

} // namespace

TEST_F(ParkingLotTest, GetsHarderWithEveryLevelAndRewardsTheSecondsLeft)
{
    const std::size_t dragCounts[] = {6, 7, 8, 8, 9, 9, 10, 10, 11, 12};
    const auto practice = Json::parse(document.xml.child("sample").text());
    EXPECT_FALSE(solve(Lot(practice.value())).empty());
    int expected = 0;
    for (int level = 1; level <= 10; ++level)
    {
        EXPECT_EQ(game["time"], std::min(20 + 10 * level, 60));
        EXPECT_EQ(driveOut(level), dragCounts[level - 1]);
        expected += 20 + game["time"].integer();
        EXPECT_EQ(game["score"], expected);
        game.player.wait(2.1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expected);
}

TEST_F(ParkingLotTest, LetsNoCarThroughAnother)
{
    const auto ownCar = [this] { return game.player.placeOf("my_car"); };
    const Point start = ownCar();
    drag({3 * 96, 2.5 * 96}, {20 * 96, 2.5 * 96}); // other cars stand in the way
    game.player.wait(0.3);
    EXPECT_LT(ownCar().x - start.x, 2 * 96);
    EXPECT_EQ(ownCar().y, start.y);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}
