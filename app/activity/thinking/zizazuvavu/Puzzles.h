#pragma once

#include "app/kit/PipeField.h"
#include "app/view/base/ActivityDocument.h"

namespace zizazuvavu
{

constexpr int NO_LEVELS = 3;
constexpr int BLUE_PAIR_INDEX = 2;       // the pair that the how-to-play speaks of
constexpr bool JOINS_DIAGONALLY = false; // a pipe would have a gap at the corner

constexpr GridSize sizeOf(int level)
{
    return {level + 4, level + 4};
}

// Returns a pair with these ends. Each of the eight kinds has a colour and a sign of its own.
PipeField::Pair pairOf(int kind, Cell first, Cell second);
// The pairs of a level's puzzle. Each run plays the next puzzle; `runCount` is how many runs came before.
std::vector<PipeField::Pair> puzzlePairs(const ActivityDocument& document, int level, int runCount);

} // namespace zizazuvavu
