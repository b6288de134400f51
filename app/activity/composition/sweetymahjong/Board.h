#pragma once

#include "app/activity/composition/sweetymahjong/Block.h"

#include <memory>

namespace sweetymahjong
{

// Shows a heap, with a block for each of its tiles. Each deal() chooses new pictures.
class Board : public GameNode
{
public:
    using GameNode::GameNode;

    void deal(int level);
    Heap& heap() { return *_heap; }
    Block& block(int tileIndex) { return *_blocks[tileIndex]; }
    // Shows the colours of all tiles that have become free.
    void unveilFreeTiles(double seconds);

private:
    std::unique_ptr<Heap> _heap;
    std::vector<stage::Ref<Block>> _blocks; // in the order of the heap's tiles
};

} // namespace sweetymahjong
