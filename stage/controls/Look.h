#pragma once

#include "stage/display/Shape.h"

namespace stage::look
{

// The colours and surfaces that the controls share. Private to the stage's controls.
constexpr Color MAIN_KEY_COLOR = 0xF1693C;
constexpr Color SECOND_KEY_COLOR = 0x9E005D;
constexpr Color INK_COLOR = 0x333333;

// Mixes two colours; `fraction` is the share of the second.
Color mixed(Color from, Color to, float fraction);

// Draws the shadow of a sheet or key on the ground.
void drawShadow(Shape& shape, Rect area, float radius);
// Draws a sheet of paper that lies on the ground, with its shadow.
void drawSheet(Shape& shape, Rect area);

} // namespace stage::look
