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
    const auto changedIndices = random.choose(thingIndices, 2);
    std::vector<std::vector<ScenePart>> paintings(4);
    for (int i = 0; i < 4; ++i)
        for (std::size_t thingIndex = 0; thingIndex < things.size(); ++thingIndex)
        {
            const bool isChanged =
                (i & 1 && thingIndex == changedIndices[0]) || (i & 2 && thingIndex == changedIndices[1]);
            const auto& [base, variants] = things[thingIndex];
            paintings[i].push_back(isChanged ? random.pick(variants) : base);
        }
    return paintings;
}

} // namespace zoziruzev
