#pragma once

#include "stage/base/Geometry.h"
#include "stage/base/Random.h"

#include <vector>

namespace dozaderidura
{

// Where the condor shows in the spyglass's lens, and the dummies that distract from it. The condor shows in
// each of twelve directions from the lens's middle before one is repeated.
class Sightings
{
public:
    explicit Sightings(stage::Random& random);

    // Returns the places of the condor and then of its dummies, relative to the middle of the lens.
    std::vector<stage::Point> next(int level);

    static float lensRadius(int level) { return static_cast<float>(200 + 30 * ((level - 1) % 5)); }
    static bool hasSymbol(int level) { return level >= 3; }
    static int dummyCount(int level) { return std::max(0, level - 5); }
    // What a touch is worth, up to 10, at `distance` units from the condor. 0 is a miss.
    static int scoreFor(int distance) { return distance < 50 ? (50 - distance) * 2 / 10 : 0; }

private:
    stage::Random& _random;
    std::vector<int> _sides; // the next one first
};

} // namespace dozaderidura
