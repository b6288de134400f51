#pragma once

#include "stage/display/Shape.h"

namespace stage::look
{

// What all controls are made of. Private to the stage's controls.
constexpr Color MAIN_KEY = 0xF1693C;
constexpr Color SECOND_KEY = 0x9E005D;
constexpr Color INK = 0x333333;

// A colour on its way to another one, which it reaches at 1.
Color mixed(Color from, Color to, float part);

// What a sheet or key throws on the ground it lies on.
void drawShadow(Shape& shape, Rect thing, float radius);
// Paper that lies on the ground, with its shadow.
void drawSheet(Shape& shape, Rect area);

} // namespace stage::look
