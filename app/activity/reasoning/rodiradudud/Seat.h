#pragma once

#include "app/activity/reasoning/rodiradudud/Symbol.h"
#include "stage/controls/Button.h"

#include <optional>

namespace rodiradudud
{

// An hour of the clock whose sign the player has to find. Positioned by its centre.
class Seat : public stage::Button
{
public:
    // `rotation` turns the seat and its sign; the question mark and the cross for a mistake stay upright.
    Seat(stage::Ref<GameContent> content, Sign answer, float rotation);

    Sign answer() const { return _answer; }
    bool isTaken() const { return _sign.has_value(); }
    bool isCorrect() const { return _sign == _answer; }

    // Makes the sign fly in from a point on the stage. It replaces the sign that was here.
    void take(Sign sign, stage::Point from);
    // Draws attention to the seat if it is empty.
    void pulse();
    void showWhetherCorrect();

private:
    void setColor(stage::Color color);

    stage::Ref<GameContent> _content;
    Sign _answer;
    std::optional<Sign> _sign;
    stage::Ref<stage::Image> _questionMark;
    stage::Ref<Symbol> _symbol;
};

} // namespace rodiradudud
