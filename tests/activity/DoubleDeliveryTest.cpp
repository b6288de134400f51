/*
 * Steers two riders through towns with one shared program of directions. The first tests run
 * programs on Streets without a screen. They prove that PROGRAMS solves the towns of the data
 * file, and the game test relies on this: it recognizes the displayed town, sets its signs to the
 * matching program and starts the riders. Programs are strings of the letters R, D, L and U, whose
 * places in DIRECTION_LETTERS are the values of Direction.
 */
#include "app/activity/imagination/doubledelivery/Rider.h"
#include "app/view/base/ActivityDocument.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <string_view>

using namespace stage;
using doubledelivery::Rider;
using doubledelivery::Streets;

namespace
{

constexpr std::string_view DIRECTION_LETTERS = "RDLU"; // in Direction's order

// The programs that solve the towns, in the order of the game's data file.
constexpr std::string_view PROGRAMS[] = {"UUUULLU",      "UUUURRRU",  "LUUUUU",   "UUUUULLU",
                                         "UUUUUUUULLLU", "UUUUUUULU", "UULLLUUU", "UUUUURRU",
                                         "UUUUULLU",     "UUUUULU",   "URUUURU"};

// Keeps the order of the data file, since PROGRAMS is matched to the towns by index.
std::vector<Json> towns()
{
    const Xml document =
        *Xml::parse(readTextFile("assets/imagination/doubledelivery/doubledelivery_data.xml").value());
    std::vector<Json> towns;
    for (const Xml& level : document.children("levels"))
        for (const Xml& town : level.children("level"))
            towns.push_back(Json::parse(town.text()).value());
    return towns;
}

// Each letter moves both riders at once. Only the four direction letters are allowed, because any
// other would be cast to a meaningless Direction.
void moveRiders(Streets& streets, std::string_view program)
{
    for (const char letter : program)
        streets.move(static_cast<Direction>(DIRECTION_LETTERS.find(letter)));
}

// Builds a town of 4 by 4 cells from JSON fragments. Its top row has free seats in columns 0 and
// 2, and parked cars in the others. The third number of a bumper is the count of hits it
// withstands.
Streets streetsWith(const char* riders, const char* bumpers)
{
    return Streets(Json::parse(R"({"cols": 4, "rows": 4, "seats": [0, 2], "riders": )" + std::string(riders)
                               + R"(, "bumpers": )" + bumpers + "}")
                       .value());
}

} // namespace

TEST(DoubleDeliveryStreetsTest, HaveAProgramThatParksBothRidersInEveryTown)
{
    const auto allTowns = towns();
    // The loop uses one index for both lists, so a difference in length has to end the test here.
    ASSERT_EQ(allTowns.size(), std::size(PROGRAMS));
    for (std::size_t i = 0; i < allTowns.size(); ++i)
    {
        Streets streets(allTowns[i]);
        EXPECT_EQ(allTowns[i]["instructions"], static_cast<int>(PROGRAMS[i].size()));
        moveRiders(streets, PROGRAMS[i]);
        EXPECT_TRUE(streets.areRidersParked()) << i + 1;
    }
}

TEST(DoubleDeliveryStreetsTest, StopRidersAtBumpersUntilTheseBreak)
{
    struct Case
    {
        const char* riders;
        const char* bumpers;
        const char* program;
        int hitsLeft;
        Cell firstRiderCell, secondRiderCell;
    };
    // In the last case, the first rider finds a parked car above (1, 1) and stays there for both
    // U, while the second drives into the seat at (2, 0). R then takes the first to (2, 1), and
    // the second remains in its seat.
    const Case cases[] = {
        {"[[1, 2, 0], [1, 2, 0]]", "[[1, 1, 3]]", "U", 1, {1, 2}, {1, 2}}, // both riders hit the bumper
        {"[[1, 2, 0], [1, 2, 0]]", "[[1, 1, 1]]", "U", 0, {1, 2}, {1, 2}}, // the bumper breaks
        {"[[1, 2, 0], [1, 2, 0]]", "[[1, 1, 1]]", "UU", 0, {1, 1}, {1, 1}},
        {"[[0, 2, 0], [3, 2, 0]]", "[[3, 1, 1]]", "L", 1, {0, 2}, {2, 2}},   // the edge stops a rider
        {"[[1, 1, 0], [2, 1, 0]]", "[[3, 3, 1]]", "UUR", 1, {2, 1}, {2, 0}}, // parked cars stop riders, too
    };
    for (const auto& [riders, bumpers, program, hitsLeft, firstRiderCell, secondRiderCell] : cases)
    {
        Streets streets = streetsWith(riders, bumpers);
        moveRiders(streets, program);
        // A broken bumper stays in the list with 0 hits left, so front() is valid after the break,
        // too.
        EXPECT_EQ(streets.bumpers().front().hitsLeft, hitsLeft) << riders << program;
        EXPECT_EQ(streets.riders()[0].cell, firstRiderCell) << riders << program;
        EXPECT_EQ(streets.riders()[1].cell, secondRiderCell) << riders << program;
        EXPECT_FALSE(streets.areRidersParked());
    }
}

namespace
{

class DoubleDeliveryTest : public testing::Test
{
protected:
    // The program for the town on the screen, recognized by its signs, bumpers and first rider.
    std::string_view programOfTown()
    {
        // The picture's parent is the node that is moved from cell to cell, so its position can be
        // compared with the middle of the starting cell. This works only before the riders start.
        const Node* const rider = game.player.find("motor1_*")->parent();
        const auto signCount = game.player.findAll("sign_bg").size();
        const auto allTowns = towns();
        for (std::size_t i = 0; i < allTowns.size(); ++i)
            if (PROGRAMS[i].size() == signCount
                && Streets(allTowns[i]).bumpers().size() == game.player.findAll("icon_bumper").size()
                && Rider::middleOf(Streets(allTowns[i]).riders()[0].cell) == rider->position())
                return PROGRAMS[i];
        // An empty program means that no town matched.
        return {};
    }

    // Expects signs that still point up and at least one letter for each of them. Further letters
    // are ignored.
    void setSigns(std::string_view program)
    {
        const auto signs = game.player.findAll("sign_bg");
        // Each tap turns a sign clockwise by a quarter. R is at index 0 and takes one tap, L at
        // index 2 takes three, and U at index 3 takes (3 + 1) % 4 = 0.
        for (std::size_t i = 0; i < signs.size(); ++i)
            for (int taps = (static_cast<int>(DIRECTION_LETTERS.find(program[i])) + 1) % 4; taps > 0; --taps)
                game.player.tap(signs[i]->toStage({40, 40}));
    }

    PlayedGame game{60};
};

} // namespace

TEST_F(DoubleDeliveryTest, RewardsEachTownAndTheSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 4; ++level)
    {
        // A message may cover the town, and has to be closed before the signs can be tapped.
        if (game.player.sees("OK"))
            game.player.tap("OK");
        const auto program = programOfTown();
        setSigns(program);
        game.player.tap("GO");
        ASSERT_TRUE(game.player.waitFor([&] { return game["score"] == expectedScore + 25; }, 15)) << program;
        // The 25 points come first and the seconds left follow, so the clock is read between the
        // two.
        expectedScore += 25 + game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
        game.player.wait(2.1);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(DoubleDeliveryTest, GivesAFreshTownAndClockAfterRetryOrFailure)
{
    game.player.wait(5);
    game.player.tap("Retry");
    game.player.wait(1.1);
    EXPECT_EQ(game["time"], 60);
    setSigns("LLLLLLLL");
    game.player.tap("GO");
    game.player.tap("Retry"); // too late: the riders are on their way
    game.player.wait(5);
    // The clock has run on for the five seconds, so the second Retry had no effect.
    EXPECT_LE(game["time"].integer(), 55);
    // The failed program brings back a full clock, without points and without a new level.
    EXPECT_TRUE(game.player.waitFor([&] { return game["time"] == 60; }));
    EXPECT_EQ(game["score"], 0);
    EXPECT_EQ(game["level"], 1);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 70));
}

TEST_F(DoubleDeliveryTest, TurnsArrowsAllTheWayUnderQuickFingers)
{
    setSigns("DDDDDDDD");
    game.player.wait(0.5);
    // Two quick taps must add up to half a turn, whose cosine is -1. The cosine makes the
    // direction of the turn and whole extra turns irrelevant.
    for (const Node* const arrow : game.player.findAll("sign_arrow"))
        EXPECT_NEAR(std::cos(arrow->rotation()), -1, 0.001);
}
