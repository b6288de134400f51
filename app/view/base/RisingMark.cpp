#include "app/view/base/RisingMark.h"

#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace
{

constexpr double LIFE_TIME = 1;
constexpr double GROWTH_TIME = 0.15;
constexpr double FADE_TIME = 0.25;

} // namespace

// Moves by everyFrame(), which goes on when the board is dealt anew.
RisingMark::RisingMark(Ref<Node> mark, float maxRise)
    : _mark(add(std::move(mark))), _maxRise(maxRise), _markHeight(_mark->height())
{
    setTouchable(false);
    _mark->alignPivot();
    _mark->setPosition(0, 0);
    steps().everyFrame([this](double elapsed) { advance(elapsed); });
    advance(0);
}

void RisingMark::advance(double elapsed)
{
    const auto partOf = [](double time, double whole)
    { return static_cast<float>(std::min(1.0, time / whole)); };
    _age += elapsed;
    if (_age >= LIFE_TIME)
        return removeFromParent();
    _mark->setScale(0.6f + 0.4f * eased(Ease::QUAD_OUT, partOf(_age, GROWTH_TIME)));
    _mark->setY(-rise() * eased(Ease::CUBIC_OUT, partOf(_age, LIFE_TIME)));
    setAlpha(partOf(LIFE_TIME - _age, FADE_TIME));
}

float RisingMark::rise() const
{
    const float room = -fromStage({0, BaseDashBoard::BOARD_HEIGHT}).y - _markHeight / 2;
    return std::min(_maxRise, std::max(room, MIN_RISE));
}
