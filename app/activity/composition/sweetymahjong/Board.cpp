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
    unveilFree(0);

    // Adds a margin around the heap, so that no tile touches the edge of the screen.
    constexpr float MARGIN = 24;
    const Rect heapBounds = boundsIn(*this);
    const auto ground = add<Quad>(heapBounds.width + 2 * MARGIN, heapBounds.height + 2 * MARGIN, WHITE, 0.f);
    ground->setPosition(heapBounds.x - MARGIN, heapBounds.y - MARGIN);
    ground->setTouchable(false);
}

void Board::unveilFree(double seconds)
{
    for (int tile = 0; tile < static_cast<int>(_blocks.size()); ++tile)
        if (_heap->isFree(tile))
            _blocks[tile]->unveil(seconds);
}

} // namespace sweetymahjong
