#pragma once

#include "app/view/base/GameContent.h"
#include "stage/controls/Button.h"

namespace zeridizerera
{

// A box with a number on it. It stands on its place.
class CargoBox : public stage::Button
{
public:
    explicit CargoBox(const GameContent& content);

    void showNumber(int number);
    // Its number goes into the other box, which then shows what became of both.
    void giveNumber(CargoBox& other, int result);

private:
    stage::Ref<stage::Text> _number;
};

} // namespace zeridizerera
