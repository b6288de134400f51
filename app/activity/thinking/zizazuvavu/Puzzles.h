#pragma once

#include "app/kit/PipeField.h"
#include "app/view/base/ActivityDocument.h"

namespace zizazuvavu
{

constexpr int NO_LEVELS = 3;
constexpr int BLUE = 2;                    // of the pairs, the one that the how-to-play speaks of
constexpr bool JOINS_OVER_CORNERS = false; // the pipe would stay open there

constexpr GridSize sizeOf(int level)
{
    return {level + 4, level + 4};
}

// One of eight pairs, each with a colour and a sign of its own.
PipeField::Pair pairOf(int kind, Cell first, Cell second);
// The pairs of a puzzle. Each run plays the next one of every level, so it is asked for by the number of runs
// before.
std::vector<PipeField::Pair> puzzle(const ActivityDocument& document, int level, int runs);

} // namespace zizazuvavu
