/*
 * Keeps an ellipse on the sand under a moving thing. The constructor places it once and then has
 * follow() run each frame, which looks for the nearest block edge below the thing's foot and
 * derives place, tilt, size and opacity from it. The frame callback holds the thing by reference,
 * so the thing must live as long as the callback runs.
 */
#include "app/activity/space/ruvudodariz/Shadow.h"

#include <algorithm>
#include <cmath>

using namespace stage;

namespace ruvudodariz
{

namespace
{

struct Surface
{
    float y, slope; // the slope in radians
};

// Returns the nearest surface below a place.
std::optional<Surface> surfaceBelow(const std::vector<Beach::Block>& ground, Point place)
{
    constexpr float SINK_DEPTH = 5; // things on the sand sink in a little
    std::optional<Surface> surface;
    for (const Beach::Block& block : ground)
        for (std::size_t i = 0; i < block.size(); ++i)
        {
            const Point from = block[i], to = block[(i + 1) % block.size()];
            // Skips edges with both ends on one side of the place. Upright edges give a square
            // here, which is never negative, so the division below can't be by zero.
            if ((from.x - place.x) * (to.x - place.x) >= 0)
                continue;
            const float y = from.y + (to.y - from.y) * (place.x - from.x) / (to.x - from.x);
            if (y > place.y - SINK_DEPTH && (!surface || y < surface->y))
                surface = {y, std::atan((to.y - from.y) / (to.x - from.x))};
        }
    return surface;
}

} // namespace

Shadow::Shadow(std::vector<Beach::Block> ground, const Node& thing, float width, float footOffset)
    : _ground(std::move(ground))
{
    constexpr float HEIGHT_RATIO = 0.13f;
    setTouchable(false);
    ellipse({-width / 2, -2, width, width * HEIGHT_RATIO},
            {.color = SHADE, .alpha = 0.6f, .toAlpha = 0, .isRadial = true});
    steps().everyFrame([this, &thing, footOffset](double) { follow(thing, footOffset); });
    follow(thing, footOffset);
}

void Shadow::follow(const Node& thing, float footOffset)
{
    constexpr float MAX_HEIGHT = 400;
    const Point foot = thing.position() + Point{0, footOffset};
    const auto surface = surfaceBelow(_ground, foot);
    setVisible(surface.has_value());
    if (!surface)
        return;
    // A foot 100 units above the sand gives 0.25, so scale 1.25 and opacity 0.75. A foot sunk into
    // the sand would give a negative value and is clamped to 0.
    const float relativeHeight = std::clamp((surface->y - foot.y) / MAX_HEIGHT, 0.f, 1.f);
    setPosition(foot.x, surface->y);
    setRotation(surface->slope);
    setScale(1 + relativeHeight);
    setAlpha(1 - relativeHeight);
}

} // namespace ruvudodariz
