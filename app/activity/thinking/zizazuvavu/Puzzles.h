#pragma once

#include "app/kit/PipeField.h"
#include "app/view/base/ActivityDocument.h"

namespace zizazuvavu
{

constexpr int NO_LEVELS = 3;
constexpr int BLUE = 2;                  // the pair that the how-to-play speaks of
constexpr bool JOINS_DIAGONALLY = false; // such a pipe would stay open

constexpr GridSize sizeOf(int level)
{
    return {level + 4, level + 4};
}

// One of eight pairs, each with a colour and a sign of its own.
PipeField::Pair pairOf(int kind, Cell first, Cell second);
// The pairs of a level's puzzle. Each run plays the next puzzle; `runs` is how many came before.
std::vector<PipeField::Pair> puzzle(const ActivityDocument& document, int level, int runs);

} // namespace zizazuvavu
