#pragma once

#include "stage/base/Geometry.h"
#include "stage/base/Random.h"

#include <vector>

namespace dozaderidura
{

// Chooses where the condor and its dummies appear in the spyglass's lens. The condor appears in each of
// twelve directions from the lens's middle before one is repeated.
class Sightings
{
public:
    explicit Sightings(stage::Random& random);

    // Returns the condor's place, followed by those of the dummies, relative to the middle of the lens.
    std::vector<stage::Point> nextPlaces(int level);

    static float lensRadius(int level) { return static_cast<float>(200 + 30 * ((level - 1) % 5)); }
    static bool hasSymbol(int level) { return level >= 3; }
    static int dummyCount(int level) { return std::max(0, level - 5); }
    // Returns the score, 0 to 10, for a touch `distance` units from the condor. 0 is a miss.
    static int scoreFor(int distance) { return distance < 50 ? (50 - distance) * 2 / 10 : 0; }

private:
    stage::Random& _random;
    std::vector<int> _directions; // 0 to 11; the condor's next one is the first
};

} // namespace dozaderidura
