/*
 * Solves racks of coloured spheres by search and plays the solutions on the screen. The search
 * works on Rack alone, so it serves both the racks in the data file and the one that readBoard
 * rebuilds from the displayed pictures. readBoard also refreshes the tube nodes that tap uses, so
 * it has to run before the first tap on a rack.
 */
#include "app/activity/reasoning/dorazuzidozori/Rack.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;
using dorazuzidozori::Rack;

namespace
{

using Move = std::pair<int, int>;

// Appends moves that sort the rack, or returns false if there are none. In `triedRacks`, the tubes of each
// rack are in sorted order.
bool sort(const Rack& rack, std::vector<Move>& moves, std::set<std::vector<Rack::Tube>>& triedRacks)
{
    if (rack.isSorted())
        return true;
    auto tubes = rack.tubes();
    // The order of the tubes doesn't matter for solving a rack, so racks that differ only in that
    // order count as one. This keeps the depth-first search small and stops it from going round in
    // circles.
    std::ranges::sort(tubes);
    if (!triedRacks.insert(tubes).second)
        return false;
    const int tubeCount = static_cast<int>(tubes.size());
    // Moves onto other spheres are tried before moves into empty tubes, which saves the empty
    // tubes for when they are needed.
    for (const bool isOntoSphere : {true, false})
        for (int from = 0; from < tubeCount; ++from)
            for (int to = 0; to < tubeCount; ++to)
                if (rack.canMove(from, to) && isOntoSphere != rack.tubes()[to].empty())
                {
                    Rack nextRack = rack;
                    nextRack.move(from, to);
                    moves.emplace_back(from, to);
                    if (sort(nextRack, moves, triedRacks))
                        return true;
                    // This move led nowhere, so it is taken back before the next one is tried. On
                    // success, `moves` holds just the path to the sorted rack, though not
                    // necessarily the shortest one.
                    moves.pop_back();
                }
    return false;
}

// The list is empty for a rack that is sorted already as well as for one that can't be sorted.
std::vector<Move> movesToSort(const Rack& rack)
{
    std::vector<Move> moves;
    std::set<std::vector<Rack::Tube>> triedRacks;
    sort(rack, moves, triedRacks);
    return moves;
}

class DorazuzIdozoriTest : public testing::Test
{
protected:
    Rack readBoard()
    {
        Json layout = Json::list();
        tubes = game.player.findAll("testtube_front");
        for (const Node* const glass : tubes)
        {
            Json spheres = Json::list();
            // The second child of a tube's parent holds its spheres, and the last character of a
            // picture's name is the digit of the colour.
            for (const auto& sphere : glass->parent()->children()[1]->children())
                spheres.push(sphere->pictureName().back() - '0');
            layout.push(spheres);
        }
        return Rack({{{"tubes", tubes.size()}, {"layout", layout}}, "what stands there"});
    }
    void tap(int tubeIndex)
    {
        game.player.tap(game.player.visiblePart(*tubes[tubeIndex]).center());
        game.player.wait(0.1);
    }
    void sortAll()
    {
        // The board is read once, before the first tap. The moves are then played without looking
        // again.
        for (const auto& [from, to] : movesToSort(readBoard()))
        {
            tap(from);
            tap(to);
        }
    }

    PlayedGame game{69};
    std::vector<Node*> tubes;
};

} // namespace

TEST(DorazuzIdozoriRacks, CanBeSorted)
{
    const auto document =
        Xml::parse(readTextFile("assets/reasoning/dorazuzidozori/dorazuzidozori_data.xml").value());
    int rackCount = 0;
    for (const Xml& group : document->children("levels"))
        for (const Xml& level : group.children("level"))
        {
            EXPECT_FALSE(movesToSort(Rack({Json::parse(level.text()).value(), "a rack"})).empty())
                << level.text();
            ++rackCount;
        }
    // Guards against a file whose levels aren't found, which would let the loops pass without
    // testing anything.
    EXPECT_EQ(rackCount, 27);
}

TEST_F(DorazuzIdozoriTest, RewardsEachSortedRackAndItsSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        // The full time is 30 seconds at level 1 and 120 from level 4 on.
        game.player.waitFor([&]
                            { return game["level"] == level && game["time"] == std::min(30 * level, 120); });
        sortAll();
        expectedScore += 100;
        EXPECT_EQ(game["score"], expectedScore);
        // The seconds left are paid after the 100 points, so the two sums are checked one after
        // the other.
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(DorazuzIdozoriTest, RefusesWhatDoesNotFitAndEndsWithTheClock)
{
    const auto startTubes = readBoard().tubes();
    tap(2); // empty: nothing to lift
    tap(0);
    tap(1); // full: the sphere stays up
    // A lifted sphere still belongs to its old tube until it is put down elsewhere.
    EXPECT_EQ(readBoard().tubes(), startTubes);
    tap(2);
    EXPECT_EQ(readBoard().tubes()[2], Rack::Tube{startTubes[0].back()});
    tap(1);
    tap(1); // the sphere goes back down
    EXPECT_EQ(readBoard().tubes()[1], startTubes[1]);

    // The wait is longer than the 30 seconds of level 1.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 40));
    EXPECT_EQ(game["score"], 0);
}

TEST_F(DorazuzIdozoriTest, IsTouchedThroughFlyingSpheres)
{
    for (const auto& [from, to] : movesToSort(readBoard()))
        for (const int tubeIndex : {from, to}) // taps faster than the spheres fly
            game.player.tap(game.player.visiblePart(*tubes[tubeIndex]).center());
    EXPECT_EQ(game["score"], 100);
}

TEST_F(DorazuzIdozoriTest, CatchesASphereInTheAirWithoutLosingIt)
{
    // Called for the tube nodes it stores, which tap needs.
    readBoard();
    for (const int tubeIndex : {0, 2, 2, 2}) // moves a sphere over, lifts it again at once, and lowers it
        tap(tubeIndex);
    game.player.wait(1);
    const Node& sphere = *tubes[2]->parent()->children()[1]->children().front();
    // An x of 0 means that the sphere has come to rest in line with its tube, not somewhere on the
    // way.
    EXPECT_EQ(sphere.position().x, 0);
}
