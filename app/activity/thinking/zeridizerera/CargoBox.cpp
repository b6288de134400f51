/*
 * Shows a number on a box and animates its handover. giveNumber() fades this box and slides its
 * number away, while showNumber() on the receiver undoes any such state before the result pops in.
 */
#include "app/activity/thinking/zeridizerera/CargoBox.h"

#include <algorithm>

using namespace stage;

namespace zeridizerera
{

CargoBox::CargoBox(const GameContent& content) : Button(content.assets->texture("cargo_box"))
{
    face().alignPivot(0.5f, 1);
    _numberText = add<Text>("", TextStyle{.size = 64, .font = "Playtime"});
}

void CargoBox::showNumber(int number)
{
    constexpr float MAX_WIDTH = 116;
    setTouchable(true);
    face().stopTweens();
    face().setAlpha(1);
    _numberText->stopTweens();
    // The width is measured at full scale, not at that of the last number. A text 145 wide gets
    // 116 / 145 = 0.8, and shrinks to that from 1.12.
    _numberText->setScale(1);
    _numberText->setText(std::to_string(number));
    const float fittingScale = std::min(1.f, MAX_WIDTH / _numberText->width());
    _numberText->alignPivot();
    _numberText->setPosition(0, -face().height() / 2);
    _numberText->setAlpha(1);
    _numberText->setScale(1.4f * fittingScale);
    _numberText->tween(0.2, {.scale = fittingScale});
}

void CargoBox::giveNumber(CargoBox& other, int result)
{
    constexpr double GIVE_TIME = 0.25;
    setTouchable(false);
    toTop();
    face().tween(GIVE_TIME, {.alpha = 0.5f});
    // The distance is right only if both boxes have the same parent.
    _numberText->tween(GIVE_TIME, {.dx = other.x() - x(), .alpha = 0});
    other.showNumber(result);
}

} // namespace zeridizerera
