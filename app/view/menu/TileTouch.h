#pragma once

#include "stage/display/Node.h"

#include <functional>

namespace menu
{

// Lets the player press a tile of a home tab. The tile shrinks a little meanwhile. `onChosen` is called when
// the finger is lifted, even if it has left the tile.
void makeTileTappable(stage::Node& tile, std::function<void()> onChosen);

} // namespace menu
