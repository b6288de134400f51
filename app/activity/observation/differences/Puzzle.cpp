/*
 * Makes two equal pictures of a scene, then gives some randomly chosen things another look in the
 * right one.
 */
#include "app/activity/observation/differences/Puzzle.h"

#include <numeric>

using namespace stage;

namespace differences
{

Puzzle::Puzzle(const std::vector<SceneThing>& things, int differenceCount, Random& random)
{
    for (const SceneThing& thing : things)
        leftParts.push_back(thing.base);
    rightParts = leftParts;

    std::vector<int> thingIndices(things.size());
    std::iota(thingIndices.begin(), thingIndices.end(), 0);
    // Indices are drawn, not things, since they fit both part lists.
    differences = random.choose(thingIndices, differenceCount);
    for (const int i : differences)
        rightParts[i] = random.pick(things[i].variants);
}

} // namespace differences
