/*
 * Plays a game of exchanging gems by reading the board from the stage. `readBoard` turns the
 * pictures into a `PieceGrid`, `findExchange` tries out exchanges on copies of it, and `exchange`
 * taps the two cells. The score is checked against the gems themselves: whatever was seen once and
 * is gone now must have been paid for.
 */
#include "app/kit/PieceGrid.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <map>

using namespace stage;

namespace
{

class TreasureHuntTest : public testing::Test
{
protected:
    TreasureHuntTest() { game.player.wait(1); } // until the gems are in their places

    // Reads the gems on the board, and adds new gems to `seenGems`.
    PieceGrid readBoard()
    {
        const Rect field = game.player.visiblePart(*game.player.find("grid_tile"));
        // The board has 18 columns, and its rows follow from the visible height: 512 would give 8
        // rows of 64.
        grid = {{18, static_cast<int>(field.height / 64)}, 64};
        origin = {field.x, field.y};
        PieceGrid gems(grid.cols, grid.rows);
        gemCount = 0;
        for (Node* const gem : game.player.findAll("item_*"))
        {
            seenGems.emplace(gem, gem);
            ++gemCount;
            // A gem outside the board is counted but not put into the grid. The kind is the last
            // digit of the picture's name, so a name that ends in 5 gives 5.
            if (const Cell cell = grid.cellAt(gem->toStage(gem->pivot()) - origin); gems.contains(cell))
                gems.put(cell, gem->pictureName().back() - '0');
        }
        return gems;
    }
    static bool hasLine(const PieceGrid& gems, Cell cell)
    {
        return std::max(gems.lineThrough(cell, {1, 0}).size(), gems.lineThrough(cell, {0, 1}).size()) >= 3;
    }
    // Returns two neighbours whose exchange makes a line, or doesn't make one if `makesLine` is false.
    std::pair<Cell, Cell> findExchange(bool makesLine)
    {
        const PieceGrid gems = readBoard();
        for (int index = 0; index < gems.size(); ++index)
            for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
            {
                const Cell cell = gems.cellOf(index), other = cell + step;
                PieceGrid exchangedGems = gems;
                // Exchanging two gems of a kind would change nothing, so such pairs are no use for
                // either case.
                if (!gems.contains(other) || gems.at(cell) == gems.at(other))
                    continue;
                exchangedGems.put(cell, gems.at(other));
                exchangedGems.put(other, gems.at(cell));
                if ((hasLine(exchangedGems, cell) || hasLine(exchangedGems, other)) == makesLine)
                    return {cell, other};
            }
        throw std::runtime_error("There is no such exchange");
    }
    void exchange(std::pair<Cell, Cell> cells)
    {
        // Uses `origin` and `grid` as the last `readBoard` left them, so the board must have been
        // read before.
        game.player.tap(origin + grid.middleOf(cells.first));
        game.player.tap(origin + grid.middleOf(cells.second));
    }

    PlayedGame game{25};
    Grid grid;
    Point origin;
    std::map<Node*, Ref<Node>> seenGems; // kept alive, so that no new gem gets the address of an old one
    int gemCount = 0;
};

} // namespace

TEST_F(TreasureHuntTest, GivesTenPointsForEachGemThatVanishes)
{
    int moveCount = 0;
    while (game["time"].integer() > 20)
    {
        exchange(findExchange(true));
        double quietTime = 0; // since a gem last came or went
        // Reads the board every 0.05 seconds until no gem has come or gone for 1.1 seconds. Short
        // steps matter, because a gem that came and went between two readings would be missing
        // from the count.
        while (quietTime < 1.1)
        {
            const std::size_t seenCountBefore = seenGems.size();
            const int gemCountBefore = gemCount;
            game.player.wait(0.05);
            readBoard();
            quietTime =
                seenCountBefore == seenGems.size() && gemCountBefore == gemCount ? quietTime + 0.05 : 0;
        }
        EXPECT_EQ(gemCount, grid.size());
        // Gems seen so far minus gems still there are those that vanished: 150 seen and 144 left
        // make 60 points.
        EXPECT_EQ(game["score"], 10 * (static_cast<int>(seenGems.size()) - gemCount));
        ++moveCount;
    }
    // Each move makes a line of at least three gems, hence at least 30 points.
    EXPECT_GE(game["score"].integer(), 30 * moveCount);

    exchange(findExchange(true));
    game.player.waitFor([&] { return game["time"] == 0; }, 30);
    // Taken when the time has run out. Nothing may be added between then and the end of the game.
    const int score = game["score"].integer();
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], score);
}

TEST_F(TreasureHuntTest, MovesNothingWithoutALine)
{
    const auto cells = findExchange(false);
    const PieceGrid gemsBefore = readBoard();
    exchange(cells);
    game.player.wait(3);
    const PieceGrid gemsAfter = readBoard();
    // Compares kinds cell by cell, so a pair that was exchanged and not put back would show.
    for (int index = 0; index < gemsBefore.size(); ++index)
        EXPECT_EQ(gemsBefore.at(gemsBefore.cellOf(index)), gemsAfter.at(gemsAfter.cellOf(index)));
    EXPECT_EQ(game["score"], 0);
    EXPECT_FALSE(game.player.sees("icon_selection"));
}
