#include "app/activity/thinking/zeridizerera/CargoBox.h"

#include <algorithm>

using namespace stage;

namespace zeridizerera
{

CargoBox::CargoBox(const GameContent& content) : Button(content.assets->texture("cargo_box"))
{
    face().alignPivot(0.5f, 1);
    _number = add<Text>("", TextStyle{.size = 64, .font = "Playtime"});
}

void CargoBox::showNumber(int number)
{
    constexpr float MAX_WIDTH = 116;
    setTouchable(true);
    face().stopTweens();
    face().setAlpha(1);
    _number->stopTweens();
    _number->setScale(1);
    _number->setText(std::to_string(number));
    const float fittingScale = std::min(1.f, MAX_WIDTH / _number->width());
    _number->alignPivot();
    _number->setPosition(0, -face().height() / 2);
    _number->setAlpha(1);
    _number->setScale(1.4f * fittingScale);
    _number->tween(0.2, {.scale = fittingScale});
}

void CargoBox::giveNumber(CargoBox& other, int result)
{
    constexpr double GIVE_TIME = 0.25;
    setTouchable(false);
    toTop();
    face().tween(GIVE_TIME, {.alpha = 0.5f});
    _number->tween(GIVE_TIME, {.dx = other.x() - x(), .alpha = 0});
    other.showNumber(result);
}

} // namespace zeridizerera
