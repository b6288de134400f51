#pragma once

#include "stage/base/Color.h"

// The app's colours, by the job they do. A colour that only one picture needs stays with that picture.
namespace colors
{

using stage::Color;

constexpr Color WALL = 0x006FB9; // the wood of the home screen

constexpr Color MAIN_KEY = 0xF1693C;
constexpr Color SECOND_KEY = 0x9E005D;
// For the page after a run, and for lists and windows.
constexpr Color RESULT_KEY = 0xC6CC22;
constexpr Color RESULT_INK = 0x2E4016; // captions on RESULT_KEY
constexpr Color RESULT_PAPER = 0x4F5F2C;
constexpr Color RESULT_LIGHT = 0xFEF385;                // icons on dark discs, the newest score
constexpr Color MOSS = 0xA1B426, MOSS_SHADE = 0x89941D; // rows of lists, progress bars

constexpr Color TITLE = 0xFFFF00; // text on a dark background, and important numbers
constexpr Color INK = 0x333333;   // text on paper

constexpr Color GOLD_LIGHT = 0xFFF3A0;

// A deeper shade of a colour: its strongest channel becomes `strongestValue`, 0 to 255, and the weaker ones
// are darkened more.
Color deepened(Color color, float strongestValue);

} // namespace colors
