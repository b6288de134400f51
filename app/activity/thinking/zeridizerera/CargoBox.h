#pragma once

#include "app/view/base/GameContent.h"
#include "stage/controls/Button.h"

namespace zeridizerera
{

// A box with a number on it. Positioned by the middle of its lower edge.
class CargoBox : public stage::Button
{
public:
    explicit CargoBox(const GameContent& content);

    void showNumber(int number);
    // Moves its number into the other box, which then shows `result`.
    void giveNumber(CargoBox& other, int result);

private:
    stage::Ref<stage::Text> _numberText;
};

} // namespace zeridizerera
