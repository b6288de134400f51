#pragma once

#include "app/activity/composition/sweetymahjong/Heap.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace sweetymahjong
{

// What a tile looks like. Under a veil until it is free.
class Block : public GameNode
{
public:
    static constexpr float WIDTH = 128, HEIGHT = 96;

    Block(stage::Ref<GameContent> content, const Heap::Tile& tile, const stage::Ref<stage::Texture>& picture);

    void unveil(double seconds);
    void setSelected(bool isSelected) { _selection->setVisible(isSelected); }

private:
    stage::Ref<stage::Image> _veil, _selection;
};

} // namespace sweetymahjong
