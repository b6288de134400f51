/*
 * Lays out a pin, a name and a pill behind them, starting from x 0 at the pin's tip. For the
 * right-hand variant, update mirrors the pin and negates the x positions.
 */
#include "app/view/analyzer/NameCard.h"

#include "app/AppState.h"

using namespace stage;

namespace analyzer
{

NameCard::NameCard()
    : _pill(add<Shape>()), _pin(add<Image>(AppState::get().assets->texture("icon_anchor"))),
      _label(add<Text>("", TextStyle{.size = 32, .color = BLACK}))
{
    _pin->setTint(BLACK);
    _pin->alignPivot(0, 0.5f);
}

void NameCard::update(const std::string& label, Align align)
{
    constexpr float GAP = 5, HEIGHT = 42;
    const float sign = align == Align::LEFT ? 1 : -1;
    _pin->setScale(sign, 1);
    _label->setText(label);
    _label->alignPivot(align == Align::LEFT ? 0 : 1, 0.5f);
    _label->setX(sign * (_pin->width() + GAP));

    // With a pin 30 wide and a label 100 wide, the pill reaches from 15 to 150.5, or from -150.5
    // to -15 when mirrored.
    const float pillStart = _pin->width() / 2,
                pillEnd = _pin->width() + 2 * GAP + _label->width() + HEIGHT / 4;
    _pill->clear().rect({sign > 0 ? pillStart : -pillEnd, -HEIGHT / 2, pillEnd - pillStart, HEIGHT},
                        {.color = LIGHT, .alpha = 0.3f}, Radii::all(HEIGHT / 2));
}

} // namespace analyzer
