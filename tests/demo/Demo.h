#pragma once

#include "stage/assets/Assets.h"
#include "stage/display/Node.h"

// Two pages that show what the stage can do, with the app's own pictures: every kind of display object,
// filter, text, control and turn.
namespace demo
{

// A valley in the afternoon: what is drawn, and what moves.
stage::Ref<stage::Node> makeValley(const stage::Assets& assets);

// A wall with sheets: words, shapes, filters and everything one can touch.
stage::Ref<stage::Node> makeWall(const stage::Assets& assets);

} // namespace demo
