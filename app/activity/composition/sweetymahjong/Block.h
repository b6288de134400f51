#pragma once

#include "app/activity/composition/sweetymahjong/Heap.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace sweetymahjong
{

// Shows a tile. Until the tile is free, its card is jade green, and the picture on it is faint.
class Block : public GameNode
{
public:
    static constexpr float WIDTH = 128, HEIGHT = 96;

    Block(stage::Ref<GameContent> content, const Heap::Tile& tile, const stage::Ref<stage::Texture>& picture);

    void unveil(double seconds);
    // Lifts and outlines a selected tile.
    void setSelected(bool isSelected);

private:
    stage::Ref<stage::Image> _shadow, _jadeCard, _picture, _selection;
    stage::Ref<stage::Node> _tile; // all but the shadow
};

} // namespace sweetymahjong
