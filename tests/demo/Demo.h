#pragma once

#include "stage/assets/Assets.h"
#include "stage/display/Node.h"

// Two pages that show what the stage library can do, with the app's own pictures: display objects, filters,
// texts, controls and turned cards.
namespace demo
{

// A valley in the afternoon, with pictures, animations and particles.
stage::Ref<stage::Node> makeValley(const stage::Assets& assets);

// A wall with sheets of texts, shapes, filters and controls.
stage::Ref<stage::Node> makeWall(const stage::Assets& assets);

} // namespace demo
