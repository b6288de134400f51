/*
 * Draws the ground of a beach once, when it is constructed. The blocks are merged into islands,
 * each painted as three layers of sand on top of one another, with light and shade along its
 * upright sides, while pebbles are strewn over the single blocks. Grass and pebbles draw on one
 * random generator seeded from the layout, so a beach looks the same whenever it is built, as long
 * as the order of the calls stays the same.
 */
#include "app/activity/space/ruvudodariz/Sand.h"

#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/Shape.h"

#include <algorithm>

using namespace stage;

namespace ruvudodariz
{

namespace
{

constexpr Color DRY_SAND_TOP = 0xFFEBB8, DRY_SAND_BOTTOM = 0xF0C987;
constexpr Color SAND_TOP = 0xF6D08A, SAND_BOTTOM = 0xC98F4C;
constexpr Color DAMP_SAND = 0xA9692F;
constexpr float CORNER_RADIUS = 12;

Point pointTowards(Point from, Point to, float distance)
{
    // The two points must differ, as the distance is divided by the length between them.
    const Point way = to - from;
    return from + way * (distance / way.length());
}

bool isTopEdge(Point from, Point to)
{
    // Outlines run clockwise, so an edge that leads right has its sand below. The margin keeps
    // upright sides with small rounding errors out.
    return to.x - from.x > 0.1f;
}

Outline rounded(const Outline& outline)
{
    constexpr int STEP_COUNT = 6;
    Outline roundedOutline;
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point corner = outline[i];
        const Point previousCorner = outline[(i + outline.size() - 1) % outline.size()];
        const Point nextCorner = outline[(i + 1) % outline.size()];
        // Half of the shorter side is the limit, so that the curves of neighbouring corners can't
        // overlap: next to a side of 16, the radius is 8 instead of 12.
        const float radius = std::min(
            {CORNER_RADIUS, (previousCorner - corner).length() / 2, (nextCorner - corner).length() / 2});
        const Point from = pointTowards(corner, previousCorner, radius),
                    to = pointTowards(corner, nextCorner, radius);
        for (int step = 0; step <= STEP_COUNT; ++step)
        {
            const float t = static_cast<float>(step) / STEP_COUNT;
            // A quadratic curve with the corner as its control point. For a corner at (0, 0)
            // between (0, 12) and (12, 0), the middle step gives (3, 3).
            roundedOutline.push_back(from * ((1 - t) * (1 - t)) + corner * (2 * t * (1 - t)) + to * (t * t));
        }
    }
    return roundedOutline;
}

// Returns the y at which the island ends below a place on it.
float undersideAt(const Outline& outline, Point place)
{
    // This stays the answer when no lower edge is found below the place.
    float undersideY = place.y + 1000;
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point from = outline[i], to = outline[(i + 1) % outline.size()];
        // Only edges that lead left bound the island from below. Skipping upright ones also keeps
        // the division below from dividing by zero.
        if (to.x >= from.x || place.x > from.x || place.x < to.x)
            continue;
        const float y = from.y + (to.y - from.y) * (place.x - from.x) / (to.x - from.x);
        if (y >= place.y)
            undersideY = std::min(undersideY, y);
    }
    return undersideY;
}

// Returns the island without its uppermost layer, whose lower edge is uneven.
Outline withoutTopLayer(const Outline& outline, float thickness)
{
    constexpr float POINT_DISTANCE = 12;
    Outline lowerOutline;
    const auto addSunkPoint = [&](Point p)
    {
        // The thickness shifts the second wave, so that the two layer borders don't run in
        // parallel. The sum stays within 1.6 either way, so a thickness of 15 varies between about
        // 10 and 20.
        const float wave = std::sin(p.x / 31) + 0.6f * std::sin(p.x / 12.7f + thickness);
        const float y = p.y + thickness * (1 + 0.2f * wave);
        // Where the island is thinner than the layer, the point is dropped; otherwise the lower
        // outline would stick out underneath.
        if (y < undersideAt(outline, p))
            lowerOutline.push_back({p.x, y});
    };
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point from = outline[i], to = outline[(i + 1) % outline.size()];
        // Each edge adds its start and leaves its end to the next edge. The start of a side is
        // sunk if a top edge leads to it, so that the layer's border reaches the right end of the
        // top.
        if (!isTopEdge(from, to))
        {
            isTopEdge(outline[(i + outline.size() - 1) % outline.size()], from)
                ? addSunkPoint(from)
                : lowerOutline.push_back(from);
            continue;
        }
        // Steps go by horizontal distance, also on slopes: an edge 30 wide gets points at 0, 12
        // and 24.
        for (float distance = 0; distance < to.x - from.x; distance += POINT_DISTANCE)
            addSunkPoint(from + (to - from) * (distance / (to.x - from.x)));
    }
    return lowerOutline;
}

} // namespace

Sand::Sand(Ref<GameContent> content, const Beach& beach)
    : GameNode(std::move(content)), _random(static_cast<std::uint64_t>(beach.depth + beach.goal.place.x))
{
    setTouchable(false);
    // Added before any island, so that the sand covers the roots of the grass.
    _grass = add<Node>();
    for (const Outline& island : islandsOf(beach.ground))
    {
        addGrass(island);
        addIsland(island);
    }
    for (const Beach::Block& block : beach.ground)
        addPebbles(block);
}

void Sand::addIsland(const Outline& outline)
{
    const Outline roundedOutline = rounded(outline);
    const auto shape = add<Shape>();
    shape->polygon(roundedOutline, {.color = DRY_SAND_TOP, .toColor = DRY_SAND_BOTTOM});
    shape->polygon(withoutTopLayer(roundedOutline, 15), {.color = SAND_TOP, .toColor = SAND_BOTTOM});
    shape->polygon(withoutTopLayer(roundedOutline, 52),
                   {.color = DAMP_SAND, .alpha = 0.12f, .toAlpha = 0.4f});
    // Takes the outline with its sharp corners, as rounding would shorten the straight sides.
    shadeSides(outline);
}

// Lights the island's left sides and shades its right ones, most strongly half way down.
void Sand::shadeSides(const Outline& outline)
{
    constexpr float SHADE_WIDTH = 34, LIGHT_WIDTH = 14;
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point from = outline[i], to = outline[(i + 1) % outline.size()];
        const float halfHeight = std::abs(to.y - from.y) / 2;
        if (std::abs(to.x - from.x) > 1)
            continue;
        // On a clockwise outline, the right sides lead down and the left ones up.
        const bool isRightSide = to.y > from.y;
        const float width = isRightSide ? SHADE_WIDTH : LIGHT_WIDTH;
        const float leftAlpha = isRightSide ? 0 : 0.45f, rightAlpha = isRightSide ? 0.24f : 0;
        // Two quads share the height of a side. Their alpha is 0 at the outer ends and highest
        // where they meet. On a right side at x = 300, the shade grows from 0 at x = 266 to 0.24
        // at the edge.
        for (const bool isUpper : {true, false})
        {
            const auto side = add<Quad>(width, halfHeight, isRightSide ? SHADE : LIGHT);
            side->setPosition(isRightSide ? from.x - width : from.x,
                              std::min(from.y, to.y) + (isUpper ? 0 : halfHeight));
            side->setCornerAlphas(isUpper ? CornerAlphas{0, 0, leftAlpha, rightAlpha}
                                          : CornerAlphas{leftAlpha, rightAlpha, 0, 0});
        }
    }
}

void Sand::addGrass(const Outline& outline)
{
    constexpr float TUFT_SPACING = 260, MARGIN = 30, ROOT_DEPTH = 5;
    for (std::size_t i = 0; i < outline.size(); ++i)
    {
        const Point from = outline[i], to = outline[(i + 1) % outline.size()];
        // Grass grows on exactly level edges only. Level undersides pass this test too, but they
        // lead left, so the loop below ends at once.
        if (from.y != to.y)
            continue;
        // The last stretch gets a tuft only if it is longer than 130, which leaves room between
        // the margins. An edge 700 wide has stretches from 0, 260 and 520, and the last tuft
        // stands between 550 and 670.
        for (float left = from.x; left + TUFT_SPACING / 2 < to.x; left += TUFT_SPACING)
        {
            const double right = std::min(left + TUFT_SPACING, to.x);
            const auto tuft = _grass->add<Image>(texture("beach_grass"));
            tuft->alignPivot(0.5f, 1);
            tuft->setPosition(randomBetween(left + MARGIN, right - MARGIN), from.y + ROOT_DEPTH);
            const float scale = randomBetween(0.6, 1.1);
            tuft->setScale(_random.below(2) ? scale : -scale, scale);
        }
    }
}

void Sand::addPebbles(const Beach::Block& block)
{
    constexpr int PEBBLE_COUNT = 7;
    Point middle;
    for (const Point corner : block)
        middle = middle + corner * (1.f / static_cast<float>(block.size()));
    const auto shape = add<Shape>();
    for (int i = 0; i < PEBBLE_COUNT; ++i)
    {
        const int sideIndex = _random.below(static_cast<int>(block.size()));
        const Point from = block[sideIndex], to = block[(sideIndex + 1) % block.size()];
        const Point edgePoint = from + (to - from) * randomBetween(0, 1);
        // Blocks are convex, so a place between the middle and an edge is on the sand. Staying
        // below 0.7 of the way keeps pebbles off the rim.
        const Point place = middle + (edgePoint - middle) * randomBetween(0.1, 0.7);
        const Size size{randomBetween(5, 13), randomBetween(4, 7)};
        // The darker ellipse, 2 lower, shows below the pebble as its shadow and so has to be drawn
        // first.
        shape->ellipse({place.x, place.y + 2, size.width, size.height}, {.color = DAMP_SAND, .alpha = 0.35f});
        shape->ellipse({place.x, place.y, size.width, size.height}, {.color = DRY_SAND_TOP, .alpha = 0.8f});
    }
}

float Sand::randomBetween(double from, double to)
{
    return static_cast<float>(_random.between(from, to));
}

} // namespace ruvudodariz
