/*
 * Turns a heap into blocks on the screen. deal() makes the heap first, since the number of kinds
 * decides how many pictures are chosen, and then replaces the old blocks. Heap and blocks share
 * their indices, which unveilFreeTiles() relies on.
 */
#include "app/activity/composition/sweetymahjong/Board.h"

#include "stage/Stage.h"

using namespace stage;

namespace sweetymahjong
{

void Board::deal(int level)
{
    Random& random = Stage::get().random();
    _heap = std::make_unique<Heap>(document().levelElement(level), random);
    const auto pictures = random.choose(textures("item_"), _heap->kindCount());
    removeChildren();
    _blocks.clear();
    for (const Heap::Tile& tile : _heap->tiles())
        _blocks.push_back(add<Block>(content(), tile, pictures[tile.kind]));
    unveilFreeTiles(0);

    // Adds an invisible margin around the heap, so that no tile touches the edge of the screen.
    constexpr float MARGIN = 24;
    // Measured once the blocks are in place and before the margin is added: a heap of 640 x 400
    // gets an area of 688 x 448.
    const Rect heapBounds = boundsIn(*this);
    const auto paddedArea =
        add<Quad>(heapBounds.width + 2 * MARGIN, heapBounds.height + 2 * MARGIN, WHITE, 0.f);
    paddedArea->setPosition(heapBounds.x - MARGIN, heapBounds.y - MARGIN);
    paddedArea->setTouchable(false);
}

void Board::unveilFreeTiles(double seconds)
{
    for (int tileIndex = 0; tileIndex < static_cast<int>(_blocks.size()); ++tileIndex)
        if (_heap->isFree(tileIndex))
            _blocks[tileIndex]->unveil(seconds);
}

} // namespace sweetymahjong
