#pragma once

#include "app/activity/memory/memoryartist/Bridge.h"
#include "stage/display/Clip.h"
#include "stage/display/TiledImage.h"

#include <deque>

namespace memoryartist
{

// A tower without an end, and a goat that climbs it from bridge to bridge, left and right in turn. With each
// jump the tower comes down, so that the goat lands at the same height on the screen.
class PlayGround : public GameNode
{
public:
    explicit PlayGround(stage::Ref<GameContent> content);

    // Jumps to the next bridge. A jump that is still under way ends at once.
    void jump();
    void land(); // ends a jump at once

private:
    void updateBridges();

    stage::Ref<stage::Node> _tower;
    stage::Ref<stage::TiledImage> _rock;
    std::deque<stage::Ref<Bridge>> _bridges; // from the lowest up
    stage::Ref<stage::Image> _sunbeam;       // falls on the goat
    stage::Ref<stage::Clip> _goat;
    float _bridgeY; // of the bridge on which the goat stands
    int _jumpCount = 0;
    int _builtBridgeCount = 0;
};

} // namespace memoryartist
