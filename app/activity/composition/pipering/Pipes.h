#pragma once

#include "app/kit/PieceGrid.h"

#include <array>
#include <vector>

namespace pipering
{

// A pipe joins two sides of its cell. The pipes 0 to 7 together make a square frame, numbered clockwise from
// its upper left corner.
using Pipe = int;

// The two sides to which a pipe leads.
constexpr std::array<Direction, 2> endsOf(Pipe pipe)
{
    const auto first = static_cast<Direction>(pipe / 2);
    return {first, turned(first, pipe % 2 == 0 ? 1 : 2)};
}

// The shape of a block of pipes.
enum class Kind
{
    CORNER,
    STRAIGHT,
    BEND,
    BAR,
    ARCH
};
constexpr int KIND_COUNT = 5;

struct BlockPart
{
    Cell cell;
    Pipe pipe;
};
// The parts of a block. Their cells are relative to the cell about which the block is turned.
std::vector<BlockPart> partsOf(Kind kind, int quarterTurns = 0);

// The field where pipes are set down.
class Pipes : public PieceGrid
{
public:
    Pipes() : PieceGrid(11, 7) {}

    bool hasRoomFor(const std::vector<BlockPart>& parts) const;
    // The cells of the ring to which the pipe at `start` belongs; empty if it belongs to none.
    std::vector<Cell> ringThrough(Cell start) const;
};

} // namespace pipering
