/*
 * Works out where the pipes of a turned block lie, whether they fit, and which pipes form a closed
 * ring. None of it changes the field.
 */
#include "app/activity/composition/pipering/Pipes.h"

#include <algorithm>

namespace pipering
{

std::vector<BlockPart> partsOf(Kind kind, int quarterTurns)
{
    static const std::array<std::vector<BlockPart>, KIND_COUNT> KIND_PARTS = {{
        {{{0, 0}, 0}},
        {{{0, 0}, 1}},
        {{{1, 0}, 1}, {{0, 0}, 0}, {{0, 1}, 7}},
        {{{0, -1}, 7}, {{0, 0}, 7}, {{0, 1}, 7}},
        {{{1, 1}, 3}, {{1, 0}, 2}, {{0, 0}, 1}, {{-1, 0}, 0}, {{-1, 1}, 7}},
    }};
    std::vector<BlockPart> parts = KIND_PARTS[static_cast<int>(kind)];
    for (auto& [cell, pipe] : parts)
    {
        cell = turned(cell, quarterTurns);
        // Each quarter turn moves a pipe two places along the frame, and the mask wraps round. The
        // upright 7 becomes 9 & 7 = 1, which lies flat.
        pipe = (pipe + 2 * quarterTurns) & 7;
    }
    return parts;
}

bool Pipes::hasRoomFor(const std::vector<BlockPart>& parts) const
{
    return std::ranges::all_of(
        parts, [this](const BlockPart& part) { return contains(part.cell) && at(part.cell) == EMPTY; });
}

std::vector<Cell> Pipes::ringThrough(Cell start) const
{
    std::vector<Cell> path = {start};
    Direction exit = endsOf(at(start)).front();
    while (true)
    {
        const Cell next = path.back() + stepTo(exit);
        if (at(next) == EMPTY)
            return {};
        const auto [first, second] = endsOf(at(next));
        const Direction entry = opposite(exit);
        if (entry != first && entry != second)
            return {};
        // Tested after the sides, so a pipe that merely lies next to the start doesn't close the
        // ring.
        if (next == start)
            return path;
        path.push_back(next);
        exit = entry == first ? second : first;
    }
}

} // namespace pipering
