#pragma once

#include "stage/display/Node.h"

#include <functional>

namespace menu
{

// Makes a tile of a home tab give way under the finger, about its pivot. It is chosen when the finger is
// lifted, wherever that is then.
void onTileTouch(stage::Node& tile, std::function<void()> onChosen);

} // namespace menu
