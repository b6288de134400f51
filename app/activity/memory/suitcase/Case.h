#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/GameNode.h"

namespace suitcase
{

// The inside of one half of a suitcase: padded compartments in a frame, with a handle at its outer side.
// Positioned by its centre; (0, 0) is the upper left corner of the first compartment.
class Case : public GameNode
{
public:
    static constexpr float COMPARTMENT_SIZE = 128, FRAME_THICKNESS = 10;
    enum class Side
    {
        LEFT,
        RIGHT
    };

    Case(stage::Ref<GameContent> content, const Grid& grid, Side handleSide);

    // The outer edge of the frame round `grid`.
    static stage::Rect frameOf(const Grid& grid)
    {
        return {-FRAME_THICKNESS, -FRAME_THICKNESS, grid.width() + 2 * FRAME_THICKNESS,
                grid.height() + 2 * FRAME_THICKNESS};
    }
    // Adds a handle to the left or the right edge of a half.
    static void addHandle(stage::Node& half, const stage::Ref<stage::Texture>& picture, stage::Rect frame,
                          Side side);
};

} // namespace suitcase
