#pragma once

#include "stage/controls/Button.h"
#include "stage/display/Shape.h"

// A dark key with an icon at the left or right edge, in the middle below the dashboard: back, on, try again.
//     add<EdgeKey>(texture("icon_replay"))->onTriggered([this] { giveUp(); });
class EdgeKey : public stage::Button
{
public:
    enum class Edge
    {
        LEFT,
        RIGHT
    };
    explicit EdgeKey(stage::Ref<stage::Texture> icon, Edge edge = Edge::LEFT);

    // The dark ground of such a key, with a little air at its sides, which takes touches, too.
    static stage::Ref<stage::Node> makeFace(stage::Size size, stage::Radii corners);

    // Moves a board's own key above the arrow of the how-to-play, which lies at the same place.
    void makeRoomForArrow();
};
