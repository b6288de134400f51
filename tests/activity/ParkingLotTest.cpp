/*
 * Solves the levels of a parking puzzle by search and then drives the cars in the game with the
 * same drags. An arrangement of cars is written as a string, one letter per car, so that the
 * search can compare states. The model of the lot runs alongside the game: it supplies the points
 * to drag between, and each car moved in one is moved in the other. Scores and the number of drags
 * are compared level by level.
 */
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
    // The position in the string is the car's index and the letter is its offset: a car at offset
    // 3 gives 'd'.
    for (const Lot::Car& car : lot.cars())
        places += static_cast<char>('a' + car.offset());
    return places;
}

// Returns the places of all cars at the start and after each drag of a shortest solution.
std::vector<std::string> solve(Lot lot)
{
    // One lot serves all states of the search, so both functions below must set its cars before
    // asking it anything.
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
                // Each offset within reach is a state of its own, so a drag of any length counts
                // as one step. The car's present offset is left out, as it would be no drag.
                for (int offset = from; offset <= to; ++offset)
                    if (std::string newPlaces = places; offset != places[i] - 'a')
                    {
                        newPlaces[i] = static_cast<char>('a' + offset);
                        states.push_back(newPlaces);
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
    // The path is relative, so the tests must run in the directory that holds the assets.
    return ActivityDocument(
        *Xml::parse(readTextFile("assets/imagination/parkinglot/parkinglot_data.xml").value()));
}

class ParkingLotTest : public testing::Test
{
protected:
    // Solves the level with as few drags as possible, and returns how many it took.
    std::size_t driveOut(int level)
    {
        Lot lot(document.level(level).json);
        const auto solution = solve(lot);
        for (std::size_t i = 1; i < solution.size(); ++i)
            for (std::size_t carIndex = 0; carIndex < solution[i].size(); ++carIndex)
                if (solution[i][carIndex] != solution[i - 1][carIndex])
                {
                    // The start has to be taken before the model moves the car, because the goal
                    // of the drag is read from the same car afterwards.
                    const Point from = Car::middleOf(lot.cars()[carIndex]);
                    lot.moveTo(static_cast<int>(carIndex), solution[i][carIndex] - 'a');
                    drag(from, Car::middleOf(lot.cars()[carIndex]));
                }
        // The solution includes the starting arrangement, so it has one entry more than there are
        // drags.
        return solution.size() - 1;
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
    const auto practiceLevel = Json::parse(document.xml.child("sample").text());
    EXPECT_FALSE(solve(Lot(practiceLevel.value())).empty());
    int expectedScore = 0;
    for (int level = 1; level <= 10; ++level)
    {
        // Level 1 gives 30 seconds, level 4 reaches 60, and later levels stay there.
        EXPECT_EQ(game["time"], std::min(20 + 10 * level, 60));
        EXPECT_EQ(driveOut(level), dragCounts[level - 1]);
        // The seconds are read right after the last drag, and the score must already contain them.
        expectedScore += 20 + game["time"].integer();
        EXPECT_EQ(game["score"], expectedScore);
        game.player.wait(2.1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(ParkingLotTest, LetsNoCarThroughAnother)
{
    const auto ownCarPlace = [this] { return game.player.placeOf("my_car"); };
    const Point startPlace = ownCarPlace();
    drag({3 * 96, 2.5 * 96}, {20 * 96, 2.5 * 96}); // other cars stand in the way
    game.player.wait(0.3);
    // The finger goes 17 * 96 = 1632 units to the right, but the car must stop less than 192 from
    // its start. It must not leave its lane either, as the next line checks.
    EXPECT_LT(ownCarPlace().x - startPlace.x, 2 * 96);
    EXPECT_EQ(ownCarPlace().y, startPlace.y);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}
