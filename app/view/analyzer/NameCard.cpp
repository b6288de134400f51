#include "app/view/analyzer/NameCard.h"

#include "app/AppState.h"

using namespace stage;

namespace analyzer
{

NameCard::NameCard()
    : _pill(add<Shape>()), _anchor(add<Image>(AppState::get().assets->texture("icon_anchor"))),
      _label(add<Text>("", TextStyle{.size = 32, .color = BLACK}))
{
    _anchor->setTint(BLACK);
    _anchor->alignPivot(0, 0.5f);
}

void NameCard::update(const std::string& label, Align align)
{
    constexpr float GAP = 5, HEIGHT = 42;
    const float side = align == Align::LEFT ? 1 : -1;
    _anchor->setScale(side, 1);
    _label->setText(label);
    _label->alignPivot(align == Align::LEFT ? 0 : 1, 0.5f);
    _label->setX(side * (_anchor->width() + GAP));

    const float pin = _anchor->width() / 2, end = _anchor->width() + 2 * GAP + _label->width() + HEIGHT / 4;
    _pill->clear().rect({side > 0 ? pin : -end, -HEIGHT / 2, end - pin, HEIGHT},
                        {.color = LIGHT, .alpha = 0.3f}, Radii::all(HEIGHT / 2));
}

} // namespace analyzer
