#pragma once

#include "stage/display/Node.h"

#include <functional>

namespace menu
{

// Lets a tile of a home tab shrink a little while it is pressed. `onChosen` is called when the finger is
// lifted, wherever that is then.
void onTileTouch(stage::Node& tile, std::function<void()> onChosen);

} // namespace menu
