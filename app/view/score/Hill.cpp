#include "app/view/score/Hill.h"

#include "app/AppState.h"
#include "app/view/score/WorldStanding.h"
#include "stage/display/Image.h"

#include <cmath>
#include <numbers>

using namespace stage;

namespace score
{

namespace
{

constexpr float PADDING = 10;

} // namespace

Hill::Hill(float width, float height, HillLook look) : _width(width), _height(height)
{
    setTouchable(false);
    constexpr int NO_STEPS = 120;
    std::vector<Point> curve;
    for (int i = 0; i <= NO_STEPS; ++i)
        curve.push_back(pointAt(WorldStanding::FARTHEST * (2.0 * i / NO_STEPS - 1)));

    add<Shape>()->areaUnder(curve, height, {.color = look.top, .toColor = look.foot});
    const auto wood = add<Image>(AppState::get().assets->texture("hill_wood"));
    wood->setPosition(PADDING, 0);
    wood->setSize(width - 2 * PADDING, height - PADDING);
    wood->setTint(look.top);
    wood->setAlpha(0.4f);
    _sun = add<Node>();
    _sun->add<Shape>()->areaUnder(curve, height, {.color = LIGHT, .alpha = look.sunlight, .toAlpha = 0});
    add<Shape>()->polyline(curve, {.thickness = look.thickness, .color = look.line});
    _marks = add<Shape>();

    const auto addLabel = [&](const char* words, float partX)
    {
        constexpr float SIDE = 15, AIR = 56;
        const auto label = add<Text>(words, TextStyle{.size = 24, .hasShadow = true});
        label->alignPivot(partX, 0);
        label->setPosition(partX == 0 ? SIDE : width - SIDE, height - AIR);
    };
    addLabel("LOW", 0);
    addLabel("HIGH", 1);
    _sun->setClip(Rect{});
}

Point Hill::pointAt(double z) const
{
    const double part = (z / WorldStanding::FARTHEST + 1) / 2;
    const double density = std::exp(-z * z / 2) / std::sqrt(2 * std::numbers::pi);
    const float foot = _height - PADDING;
    return {PADDING + static_cast<float>(part) * (_width - 2 * PADDING),
            foot - 2 * foot * static_cast<float>(density)};
}

void Hill::lightUpTo(double z)
{
    _sun->setClip(Rect{0, 0, pointAt(z).x, _height});
}

void Hill::mark(double z, Color color, float thickness)
{
    const Point top = pointAt(z);
    _marks->rect({top.x - thickness / 2, top.y, thickness, _height - top.y}, {.color = color});
    _marks->circle(top, thickness / 2 + 7, {.color = WHITE});
    _marks->circle(top, thickness / 2 + 4.5f, {.color = color});
}

} // namespace score
