/*
 * Tests how pipes join into rings, first in the bare model and then in the game. A ring is
 * described once, as a list of blocks with their turns and cells. The model tests lay it directly,
 * while the game tests wait for each block, turn it, choose a cell and confirm. Blocks that the
 * ring has no use for go to a column at the side. Laying a block has to end with the next one on
 * the screen, because every step asks the current block.
 */
#include "app/activity/composition/pipering/Block.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace pipering;

namespace
{

struct LaidBlock
{
    Kind kind;
    int quarterTurns;
    Cell cell;
};

// A ring through eight cells, made of six of the seven blocks that the first levels deal.
const std::vector<LaidBlock> RING = {{Kind::BEND, 0, {0, 0}},     {Kind::CORNER, 1, {2, 0}},
                                     {Kind::STRAIGHT, 1, {2, 1}}, {Kind::CORNER, 2, {2, 2}},
                                     {Kind::STRAIGHT, 0, {1, 2}}, {Kind::CORNER, 3, {0, 2}}};

// Moves the parts from the block's own cells to those of the field by adding the cell where the
// block is laid.
std::vector<BlockPart> partsOf(const LaidBlock& laidBlock)
{
    auto parts = partsOf(laidBlock.kind, laidBlock.quarterTurns);
    for (BlockPart& part : parts)
        part.cell = part.cell + laidBlock.cell;
    return parts;
}

class PiperingTest : public testing::Test
{
protected:
    // The highlight lies two levels below its block in the tree. Between two blocks there is none,
    // and the result is null.
    Block* block()
    {
        Node* const pivot = game.player.find("block_highlight_*");
        return pivot ? dynamic_cast<Block*>(pivot->parent()->parent()) : nullptr;
    }
    void setDown(int quarterTurns, Cell cell)
    {
        while (block()->quarterTurns() != quarterTurns)
            game.player.tap("icon_rotate");
        const Node& field = *game.player.findAll("tile_green").front();
        game.player.tap(field.toStage(Grid{{}, TILE_SIZE}.middleOf(cell)));
        game.player.tap("icon_place");
        // Callers ask for the block's kind or turns next, which needs a block to be there.
        game.player.waitFor([&] { return block() != nullptr; }, 3);
    }
    // Lays a ring and puts all other blocks aside.
    void closeRing()
    {
        auto missingBlocks = RING;
        while (!missingBlocks.empty())
        {
            // Takes the first open place for this kind. The first corner goes to (2, 0) with one
            // turn, the next to (2, 2) with two, so equal blocks may come at any time.
            const auto fittingBlock = std::ranges::find(missingBlocks, block()->kind(), &LaidBlock::kind);
            if (fittingBlock == missingBlocks.end())
            {
                setDown(0, asideCell);
                // The place is kept across rings, so that later spare blocks don't land on earlier
                // ones.
                asideCell.row += 1;
                continue;
            }
            // A copy, because the erasure on the next line ends the life of the entry.
            const LaidBlock laidBlock = *fittingBlock;
            missingBlocks.erase(fittingBlock);
            setDown(laidBlock.quarterTurns, laidBlock.cell);
        }
    }

    PlayedGame game{10};
    Cell asideCell = {10, 0};
};

} // namespace

TEST(Pipering, FindsARingWhicheverBlockClosesIt)
{
    for (std::size_t lastIndex = 0; lastIndex < RING.size(); ++lastIndex)
    {
        Pipes pipes;
        for (std::size_t i = 1; i <= RING.size(); ++i)
        {
            // Starts after the chosen block and wraps around, so that this block comes last: 2
            // gives the order 3, 4, 5, 0, 1, 2.
            const auto parts = partsOf(RING[(lastIndex + i) % RING.size()]);
            ASSERT_TRUE(pipes.hasRoomFor(parts));
            for (const auto& [cell, pipe] : parts)
                pipes.put(cell, pipe);
            EXPECT_FALSE(pipes.hasRoomFor(parts));
            // Until the sixth block is laid there is no ring; then it has all eight cells.
            EXPECT_EQ(pipes.ringThrough(parts.front().cell).size(), i == RING.size() ? 8 : 0);
        }
    }
}

TEST(Pipering, ClosesNoRingThroughTheSideOfAPipe)
{
    Pipes pipes;
    for (const LaidBlock& laidBlock : RING)
        for (const auto& [cell, pipe] : partsOf(laidBlock))
            pipes.put(cell, pipe);
    pipes.put({0, 0}, 1); // a pipe that leads left and right, not down
    // Asks from the changed cell and from both of its neighbours in the former ring, as a search
    // may start at any of them.
    for (const Cell cell : {Cell{0, 0}, Cell{1, 0}, Cell{0, 1}})
        EXPECT_TRUE(pipes.ringThrough(cell).empty());
}

TEST_F(PiperingTest, AsksForMoreRingsWithEveryLevel)
{
    EXPECT_TRUE(game.player.sees("GOAL  0 / 1"));
    closeRing();
    EXPECT_EQ(game["score"], 90);
    EXPECT_TRUE(game.player.sees("GOAL  0 / 2"));
    closeRing();
    EXPECT_TRUE(game.player.sees("GOAL  1 / 2"));
    closeRing();
    EXPECT_EQ(game["level"], 3);
    // Three rings at 90 points each.
    EXPECT_EQ(game["score"], 270);

    // When its time is up, a block is set down in the middle of the field. The next one doesn't fit there.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 25));
    EXPECT_EQ(game["score"], 270);
}

TEST_F(PiperingTest, SetsNothingDownWhereItDoesNotFit)
{
    setDown(0, {5, 3});
    const Block* const nextBlock = block();
    game.player.tap("icon_place"); // onto the first block
    game.player.wait(1);
    // The same object is still waiting, so the refused block was neither laid nor replaced.
    EXPECT_EQ(block(), nextBlock);
}
