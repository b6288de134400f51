/*
 * Builds the endless row's text once: the fixed opening, then the shuffled patterns.
 */
#include "app/activity/attention/rarozuzi/Track.h"

#include <array>

namespace rarozuzi
{

Track::Track(stage::Random& random) : _tiles("##.##o.#.")
{
    // Each pattern starts with two pillars and ends with a gap, so no order puts two gaps together
    // at a seam.
    std::array patterns = {
        "##.##.#.##.#.#o.",    "##.#.##.#.#.o#.",     "##.##.#.##.##.o.",
        "##.##.###.#.##.#o#.", "##.#*#.##.#.#o#.##.", "##.##*#.##.o.#*#.##.",
    };
    random.shuffle(patterns);
    for (const char* pattern : patterns)
        _tiles += pattern;
}

} // namespace rarozuzi
