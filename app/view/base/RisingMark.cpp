/*
 * Animates a mark from its age alone: each step adds the elapsed time and advance() derives scale,
 * height and opacity from the sum.
 */
#include "app/view/base/RisingMark.h"

#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace
{

constexpr double LIFE_TIME = 1;
constexpr double GROWTH_TIME = 0.15;
constexpr double FADE_TIME = 0.25;

} // namespace

// Moves by everyFrame() instead of a tween, since a new deal of the board would drop the tween.
RisingMark::RisingMark(Ref<Node> mark, float maxRise)
    : _mark(add(std::move(mark))), _maxRise(maxRise), _markHeight(_mark->height())
{
    setTouchable(false);
    _mark->alignPivot();
    _mark->setPosition(0, 0);
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
    // Applies the starting scale of 0.6 at once, so that the mark isn't seen at full size before
    // the first step.
    advance(0);
}

void RisingMark::advance(double elapsed)
{
    const auto fractionOf = [](double time, double duration)
    { return static_cast<float>(std::min(1.0, time / duration)); };
    _age += elapsed;
    if (_age >= LIFE_TIME)
        return removeFromParent();
    _mark->setScale(0.6f + 0.4f * eased(Ease::QUAD_OUT, fractionOf(_age, GROWTH_TIME)));
    _mark->setY(-riseHeight() * eased(Ease::CUBIC_OUT, fractionOf(_age, LIFE_TIME)));
    // Stays opaque until 0.75 seconds; at 0.9 the alpha is 0.4. fadeOut() changes the inner mark's
    // alpha instead, so the two don't overwrite each other.
    setAlpha(fractionOf(LIFE_TIME - _age, FADE_TIME));
}

float RisingMark::riseHeight() const
{
    // Measured anew at each step, since the place is set after construction.
    const float freeHeight = -fromStage({0, BaseDashBoard::BOARD_HEIGHT}).y - _markHeight / 2;
    return std::min(_maxRise, std::max(freeHeight, MIN_RISE));
}
