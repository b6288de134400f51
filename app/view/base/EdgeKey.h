#pragma once

#include "stage/controls/Button.h"
#include "stage/display/Shape.h"

// A dark key with an icon at the edge of the screen, half way down below the dashboard: back, on, try again.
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

    // The dark ground of such a key, with a little air at its sides, which is touched, too.
    static stage::Ref<stage::Node> makeFace(stage::Size size, stage::Radii corners);

    // For a board's own key in the how-to-play, whose arrows lie half way down: it goes above them.
    void makeRoomForArrow();
};
