#pragma once

#include "stage/controls/Button.h"
#include "stage/data/Xml.h"

namespace menu
{

// A game to choose, with its picture and name. When pressed, it raises "launch_activity", which bubbles,
// with the game's `no`.
class GameKey : public stage::Button
{
public:
    static constexpr float WIDTH = 240, HEIGHT = 210;

    // `entry`: from the `source` list of the policy document. `index`: the key's place in its row or grid.
    GameKey(const stage::Xml& entry, int index);
};

} // namespace menu
