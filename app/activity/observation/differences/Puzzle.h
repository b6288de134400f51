#pragma once

#include "app/kit/SceneThing.h"
#include "stage/base/Random.h"

namespace differences
{

// Two pictures of a scene in which a few things look different.
struct Puzzle
{
    Puzzle(const std::vector<SceneThing>& things, int differenceCount, stage::Random& random);

    std::vector<ScenePart> leftParts, rightParts; // for each thing, how it looks
    std::vector<int> differences;                 // indices of the things that differ
};

} // namespace differences
