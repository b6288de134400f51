/*
 * Draws the normal distribution as a hill and places light, poles and the kestrel on it by z.
 * pointAt() is the common way from z to a position, so these agree with the drawn curve. seat()
 * and guide() move the bird and the light together, and _litToZ remembers how far the light
 * reaches, which is where the next flight sets out.
 */
#include "app/view/score/Hill.h"

#include "app/AppState.h"
#include "app/view/score/WorldStanding.h"
#include "stage/display/Image.h"

#include <algorithm>
#include <cmath>
#include <numbers>

using namespace stage;

namespace score
{

Hill::Hill(float width, float height, HillLook look) : _width(width), _height(height)
{
    setTouchable(false);
    constexpr int STEP_COUNT = 120;
    std::vector<Point> curve;
    // Goes from -MAX_Z to MAX_Z in equal steps; i = 60 gives z = 0, the summit.
    for (int i = 0; i <= STEP_COUNT; ++i)
        curve.push_back(pointAt(WorldStanding::MAX_Z * (2.0 * i / STEP_COUNT - 1)));

    add<Shape>()->areaUnder(curve, height, {.color = look.top, .toColor = look.foot});
    const auto trees = add<Image>(AppState::get().assets->texture("hill_wood"));
    trees->setPosition(PADDING, 0);
    trees->setSize(width - 2 * PADDING, height - PADDING);
    trees->setTint(look.top);
    trees->setAlpha(0.4f);
    _sunlight = add<Node>();
    _sunlight->add<Shape>()->areaUnder(curve, height, {.color = LIGHT, .alpha = look.sunlight, .toAlpha = 0});
    add<Shape>()->polyline(curve, {.thickness = look.thickness, .color = look.line});
    _marks = add<Shape>();

    _signs = {addSign("LOW", 0), addSign("HIGH", 1)};
    _sunlight->setClip(Rect{});
}

Rect Hill::addSign(const char* words, float fractionX)
{
    constexpr float MARGIN_X = 15, MARGIN_BOTTOM = 56, PADDING_X = 8;
    const auto board = add<Shape>();
    const auto label = add<Text>(words, TextStyle{.size = 24, .hasShadow = true});
    label->alignPivot(fractionX, 0);
    label->setPosition(fractionX == 0 ? MARGIN_X : _width - MARGIN_X, _height - MARGIN_BOTTOM);
    const Rect labelBounds = label->bounds();
    const Rect sign{labelBounds.x - PADDING_X, labelBounds.y + 1, labelBounds.width + 2 * PADDING_X,
                    labelBounds.height - 1};
    board->rect(sign, {.color = SHADE, .alpha = 0.35f}, Radii::all(PADDING_X));
    return sign;
}

// The density is about 0.399 at z = 0, so the summit takes up some 80 percent of the space above
// the foot: with a height of 210 the foot is at y = 200 and the summit near 40. z isn't clamped;
// beyond MAX_Z the point leaves the padded width.
Point Hill::pointAt(double z) const
{
    const double fraction = (z / WorldStanding::MAX_Z + 1) / 2;
    const double density = std::exp(-z * z / 2) / std::sqrt(2 * std::numbers::pi);
    const float footY = _height - PADDING;
    return {PADDING + static_cast<float>(fraction) * (_width - 2 * PADDING),
            footY - 2 * footY * static_cast<float>(density)};
}

void Hill::lightUpTo(double z)
{
    _litToZ = z;
    _sunlight->setClip(Rect{0, 0, pointAt(z).x, _height});
}

Point Hill::seatAt(double z, float bodySize) const
{
    const float tailReach = 0.3f * bodySize, breastReach = 0.12f * bodySize; // from the bird's feet
    const float clawReach = 0.2f * bodySize;
    const Point place = pointAt(z);
    // A bird of size 140 covers 42 to the left of its feet and 16.8 to the right. If that overlaps
    // a sign, it sits on the sign's upper edge, at least 28 from either end. The sign must
    // therefore be at least 56 wide, or the clamp's range would be reversed.
    for (const Rect& sign : _signs)
        if (place.x - tailReach < sign.right() && place.x + breastReach > sign.left())
            return {std::clamp(place.x, sign.left() + clawReach, sign.right() - clawReach), sign.top()};
    return place;
}

void Hill::seat(Kestrel& kestrel, double z)
{
    lightUpTo(z);
    kestrel.setPosition(seatAt(z, kestrel.bodySize()));
}

void Hill::guide(Kestrel& kestrel, double z, double seconds, std::function<void()> then)
{
    const double startZ = _litToZ;
    // The bird may be off the curve at both ends, on a sign or in the middle of a flight. The
    // first offset fades out while the second grows, so the path begins exactly at the present
    // position and ends on the seat.
    const Point startOffset = kestrel.position() - pointAt(startZ),
                endOffset = seatAt(z, kestrel.bodySize()) - pointAt(z);
    kestrel.fly(
        seconds,
        [this, startZ, z, startOffset, endOffset](float progress)
        {
            // Comes before the return, which reads _litToZ. At a progress of 1 std::lerp gives
            // exactly z, so litToZ() can be compared with the target.
            lightUpTo(std::lerp(startZ, z, progress));
            return pointAt(_litToZ) + startOffset * (1 - progress) + endOffset * progress;
        },
        std::move(then));
}

void Hill::mark(double z, Color color, float thickness)
{
    const Point top = pointAt(z);
    _marks->rect({top.x - thickness / 2, top.y, thickness, _height - top.y}, {.color = color});
    _marks->circle(top, thickness / 2 + 7, {.color = WHITE});
    _marks->circle(top, thickness / 2 + 4.5f, {.color = color});
}

} // namespace score
