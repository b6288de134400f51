/*
 * Lays out the comets of a level and predicts whether a moving point will meet one. A fixed table
 * gives the rings of each level, which are turned into comet positions around the planet's middle.
 * The prediction samples the flight in small steps and turns the comets by calculation alone, so
 * nothing on the stage or in the rings changes.
 */
#include "app/activity/reasoning/vivazavuvezov/Rings.h"

#include <cmath>

using namespace stage;

namespace vivazavuvezov
{

namespace
{

// Serves both as the sampling rate of timeOfHit() and to convert the speeds in ringsOf() from
// radians a step to radians a second.
constexpr float STEPS_PER_SECOND = 30;
constexpr float COMET_RADIUS[] = {18, 24, 32, 48};

// Groups of comets, spread evenly over a ring.
struct Grouping
{
    int groupCount;
    int groupSize;
};
constexpr Grouping TWO_TRIPLES = {2, 3}, THREE_TRIPLES = {3, 3}, FOUR_TRIPLES = {4, 3}, TWO_SINGLES = {2, 1},
                   THREE_SINGLES = {3, 1}, FOUR_SINGLES = {4, 1};

struct RingPlan
{
    // An index into COMET_RADIUS, so it must be 0 to 3.
    int cometKind;
    float radius;
    Grouping grouping;
};
// The first row belongs to level 1. Rings are listed from the inside out, and their order also
// decides which way each one turns.
const std::vector<RingPlan> PATTERNS[] = {
    {{0, 128, TWO_TRIPLES}},
    {{0, 128, THREE_TRIPLES}},
    {{0, 192, FOUR_TRIPLES}},
    {{1, 192, FOUR_TRIPLES}},
    {{3, 192, TWO_SINGLES}},
    {{3, 192, THREE_SINGLES}},
    {{3, 192, FOUR_SINGLES}},
    {{0, 128, TWO_TRIPLES}, {1, 192, TWO_TRIPLES}},
    {{0, 128, THREE_TRIPLES}, {1, 192, THREE_TRIPLES}},
    {{1, 192, FOUR_TRIPLES}, {2, 256, TWO_SINGLES}},
    {{0, 128, TWO_SINGLES}, {0, 192, TWO_SINGLES}, {1, 256, TWO_SINGLES}},
    {{0, 128, TWO_TRIPLES}, {1, 192, THREE_SINGLES}, {2, 256, TWO_SINGLES}},
    {{0, 128, TWO_TRIPLES}, {1, 192, THREE_SINGLES}, {2, 256, THREE_SINGLES}},
    {{2, 128, TWO_SINGLES}, {2, 192, TWO_SINGLES}, {1, 256, THREE_TRIPLES}},
    {{2, 128, THREE_SINGLES}, {1, 192, FOUR_SINGLES}, {0, 256, THREE_TRIPLES}},
};

std::vector<Comet> cometsOf(const RingPlan& plan)
{
    constexpr float GAP_WIDTH = 5; // between the comets of a group
    // Two points on a circle of radius r that are d apart enclose an angle of 2 * asin(d / 2r).
    // For kind 0 at radius 128, d is 2 * 18 + 5 = 41, which gives about 0.32 radians. The value d
    // must not exceed 2r.
    const float angleStep = 2 * std::asin((2 * COMET_RADIUS[plan.cometKind] + GAP_WIDTH) / (2 * plan.radius));
    const auto [groupCount, groupSize] = plan.grouping;
    std::vector<Comet> comets;
    for (int group = 0; group < groupCount; ++group)
        for (int i = 0; i < groupSize; ++i)
        {
            // Centres each group on its own direction: three comets lie at -1, 0 and +1 steps from
            // it, a single one exactly on it.
            const float angle = 2 * PI * static_cast<float>(group) / static_cast<float>(groupCount)
                + angleStep * (static_cast<float>(i) - static_cast<float>(groupSize - 1) / 2);
            comets.push_back({plan.cometKind, Point{std::cos(angle), std::sin(angle)} * plan.radius});
        }
    return comets;
}

bool isHit(const CometRing& ring, float rotation, Point place)
{
    const float sine = std::sin(rotation), cosine = std::cos(rotation);
    for (const auto& [kind, cometPlace] : ring.comets)
    {
        // The comet's place turned by the ring's angle about the planet's middle, which is the
        // origin here.
        const Point middle = {cosine * cometPlace.x - sine * cometPlace.y,
                              sine * cometPlace.x + cosine * cometPlace.y};
        // Half the side of the upright box around a turned square. At 45 degrees, a radius of 18
        // grows to about 25.5.
        const float halfSide = COMET_RADIUS[kind] * (std::abs(sine) + std::abs(cosine));
        if (std::abs(place.x - middle.x) < halfSide && std::abs(place.y - middle.y) < halfSide)
            return true;
    }
    return false;
}

} // namespace

std::vector<CometRing> ringsOf(int level)
{
    constexpr int NO_PATTERNS = std::size(PATTERNS);
    // Levels count from 1: level 15 still gives 0 repetitions, level 16 gives 1 and starts over
    // with the first row.
    const int repetitions = (level - 1) / NO_PATTERNS;
    // The first 15 levels turn at 0.02 * 30 = 0.6 radians a second, the next 15 at 0.9.
    float speed = (0.02f + 0.01f * static_cast<float>(repetitions)) * STEPS_PER_SECOND;
    std::vector<CometRing> rings;
    for (const RingPlan& plan : PATTERNS[(level - 1) % NO_PATTERNS])
    {
        rings.push_back({speed, cometsOf(plan)});
        speed = -speed;
    }
    return rings;
}

// Both points must be given relative to the planet's middle, like the places of the comets.
std::optional<double> timeOfHit(const std::vector<CometRing>& rings, Point from, Point to, double seconds)
{
    // A flight of 0.5 seconds has 15 steps and is tested at 16 points, both ends included. The
    // time must round to at least one step, since stepCount is a divisor below.
    const int stepCount = static_cast<int>(std::lround(seconds * STEPS_PER_SECOND));
    for (int step = 0; step <= stepCount; ++step)
    {
        const float time = static_cast<float>(step) / STEPS_PER_SECOND;
        const Point place = from + (to - from) * (static_cast<float>(step) / static_cast<float>(stepCount));
        for (const CometRing& ring : rings)
            if (isHit(ring, ring.rotation + ring.speed * time, place))
                return time;
    }
    return {};
}

} // namespace vivazavuvezov
