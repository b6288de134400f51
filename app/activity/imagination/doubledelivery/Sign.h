/*
 * A button that holds one direction and shows it twice, by the turn of its arrow and by the tint
 * of its face. Taps change the direction, and the program reads it through direction() when the
 * riders start.
 */
#pragma once

#include "app/activity/imagination/doubledelivery/Rider.h"
#include "stage/controls/Button.h"
#include "stage/display/Image.h"
#include "stage/text/Text.h"

namespace doubledelivery
{

// One step of the program, with its number and an arrow. Each tap turns the arrow clockwise.
class Sign : public stage::Button
{
public:
    static constexpr float SIGN_SIZE = 80;

    Sign(const GameContent& content, int number) : Button(content.assets->texture("sign_bg"))
    {
        _arrow = add<stage::Image>(content.assets->texture("sign_arrow"));
        _arrow->alignPivot();
        _arrow->setPosition(SIGN_SIZE / 2, SIGN_SIZE / 2);
        add<stage::Text>(std::to_string(number), stage::TextStyle{.size = 20, .hasShadow = true})
            ->setPosition(8, 4);
        // _direction is UP already, but the face still needs its tint.
        setDirection(Direction::UP);
        onTriggered(
            [this]
            {
                // The direction changes at once and the arrow follows within 0.12 s, so a second
                // tap during the turn counts from the new value. Four taps lead back to the start.
                setDirection(turned(_direction, 1));
                turnTo(*_arrow, _direction, 0.12);
            });
    }

    Direction direction() const { return _direction; }

private:
    void setDirection(Direction direction)
    {
        constexpr stage::Color COLORS[] = {0x869FC4, 0xC4C118, 0xD4A619, 0xF0553F}; // in Direction's order
        _direction = direction;
        static_cast<stage::Image&>(face()).setTint(COLORS[static_cast<int>(direction)]);
    }

    Direction _direction = Direction::UP;
    stage::Ref<stage::Image> _arrow;
};

} // namespace doubledelivery
