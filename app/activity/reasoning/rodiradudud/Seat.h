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
    // `rotation` turns the seat and its sign; question mark and cross stay upright.
    Seat(stage::Ref<GameContent> content, Sign answer, float rotation);

    Sign answer() const { return _answer; }
    bool isTaken() const { return _sign.has_value(); }
    bool isRight() const { return _sign == _answer; }

    // The sign flies in from a place on the stage, and replaces the one that was here.
    void take(Sign sign, stage::Point from);
    // An empty seat asks to be chosen.
    void beckon();
    void showWhetherRight();

private:
    void setColor(stage::Color color);

    stage::Ref<GameContent> _content;
    Sign _answer;
    std::optional<Sign> _sign;
    stage::Ref<stage::Image> _questionMark;
    stage::Ref<Symbol> _symbol;
};

} // namespace rodiradudud
