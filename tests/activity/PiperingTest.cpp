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

std::vector<Part> partsOf(const LaidBlock& laid)
{
    auto parts = partsOf(laid.kind, laid.quarterTurns);
    for (Part& part : parts)
        part.cell = part.cell + laid.cell;
    return parts;
}

class PiperingTest : public testing::Test
{
protected:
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
        game.player.waitFor([&] { return block() != nullptr; }, 3);
    }
    // Lays a ring and puts all other blocks aside.
    void closeRing()
    {
        auto missing = RING;
        while (!missing.empty())
        {
            const auto next = std::ranges::find(missing, block()->kind(), &LaidBlock::kind);
            if (next == missing.end())
            {
                setDown(0, asideCell);
                asideCell.row += 1;
                continue;
            }
            const LaidBlock laid = *next;
            missing.erase(next);
            setDown(laid.quarterTurns, laid.cell);
        }
    }

    PlayedGame game{10};
    Cell asideCell = {10, 0};
};

} // namespace

TEST(Pipering, FindsARingWhicheverBlockClosesIt)
{
    for (std::size_t last = 0; last < RING.size(); ++last)
    {
        Pipes pipes;
        for (std::size_t i = 1; i <= RING.size(); ++i)
        {
            const auto parts = partsOf(RING[(last + i) % RING.size()]);
            ASSERT_TRUE(pipes.hasRoomFor(parts));
            for (const auto& [cell, pipe] : parts)
                pipes.put(cell, pipe);
            EXPECT_FALSE(pipes.hasRoomFor(parts));
            EXPECT_EQ(pipes.ringThrough(parts.front().cell).size(), i == RING.size() ? 8 : 0);
        }
    }
}

TEST(Pipering, ClosesNoRingThroughTheSideOfAPipe)
{
    Pipes pipes;
    for (const LaidBlock& laid : RING)
        for (const auto& [cell, pipe] : partsOf(laid))
            pipes.put(cell, pipe);
    pipes.put({0, 0}, 1); // a pipe that leads left and right, not down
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
    EXPECT_EQ(game["score"], 270);

    // A block is set down where it lies when its time is up, so the next one has no room.
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 25));
    EXPECT_EQ(game["score"], 270);
}

TEST_F(PiperingTest, SetsNothingDownWhereItDoesNotFit)
{
    setDown(0, {5, 3});
    const Block* const nextBlock = block();
    game.player.tap("icon_place"); // onto the first block
    game.player.wait(1);
    EXPECT_EQ(block(), nextBlock);
}
