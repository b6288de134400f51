#pragma once

#include "stage/controls/Button.h"
#include "stage/display/Shape.h"

// A dark key with an icon at the left or right edge, half-way between the dashboard and the lower edge: back,
// next, try again.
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

    // The dark background of a key at the edge. The narrow margins at its sides take touches, too.
    static stage::Ref<stage::Node> makeFace(stage::Size size, stage::Radii corners);

    // Moves a board's own key above the arrow of the how-to-play, which lies at the same place.
    void makeRoomForArrow();
};
