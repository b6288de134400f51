#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/GameNode.h"

namespace suitcase
{

// The inside of one half of a suitcase: padded compartments in a frame, with a handle at its outer side. Its
// place is its middle; its coordinates begin at the first compartment.
class Case : public GameNode
{
public:
    static constexpr float COMPARTMENT_SIZE = 128, FRAME_THICKNESS = 10;
    enum class Side
    {
        LEFT,
        RIGHT
    };

    Case(stage::Ref<GameContent> content, const Grid& cells, Side handle);

    // For any side of the case, seen from outside too. Its corner is that of the frame.
    static void addHandle(stage::Node& side, const stage::Ref<stage::Texture>& picture, stage::Rect frame,
                          Side at);
};

} // namespace suitcase
