#pragma once

#include "app/kit/SceneThing.h"
#include "stage/base/Random.h"

#include <numeric>

namespace zoziruzev
{

// Four paintings of a scene: as it is, with one thing changed, with another changed, and with both changed.
inline std::vector<std::vector<ScenePart>> paintingsOf(const std::vector<SceneThing>& things,
                                                       stage::Random& random)
{
    std::vector<std::size_t> thingIndices(things.size());
    std::iota(thingIndices.begin(), thingIndices.end(), 0);
    const auto changingThings = random.choose(thingIndices, 2);
    std::vector<std::vector<ScenePart>> paintings(4);
    for (int i = 0; i < 4; ++i)
        for (std::size_t thing = 0; thing < things.size(); ++thing)
        {
            const bool isChanged =
                (i & 1 && thing == changingThings[0]) || (i & 2 && thing == changingThings[1]);
            const auto& [base, variants] = things[thing];
            paintings[i].push_back(isChanged ? random.pick(variants) : base);
        }
    return paintings;
}

} // namespace zoziruzev
