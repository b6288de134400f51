#pragma once

#include "stage/controls/Button.h"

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

    // For a board's own key in the how-to-play, whose arrows lie half way down: it goes above them.
    void makeRoomForArrow();
};
