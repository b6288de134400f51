#include "app/activity/composition/sweetymahjong/Block.h"

using namespace stage;

namespace sweetymahjong
{

Block::Block(Ref<GameContent> content, const Heap::Tile& tile, const Ref<Texture>& picture)
    : GameNode(std::move(content))
{
    constexpr Color FLOORS[] = {0xFFF0C3, 0xFECA79, 0xF7C5B9, 0xF6BFAD, 0xEBB9D6};
    constexpr Color VEIL = 0xBFC999;
    constexpr Point FLOOR_OFFSET = {8, 4}; // of the floors above, to the upper left
    constexpr float CARD_OFFSET = 2;

    const auto floor = static_cast<float>(tile.floor);
    setPosition(WIDTH * tile.col - FLOOR_OFFSET.x * floor, HEIGHT * tile.row - FLOOR_OFFSET.y * floor);
    const auto addPart = [this](const char* name, float offset)
    {
        const auto part = add<Image>(texture(name));
        part->setPosition(offset, offset);
        return part;
    };
    addPart("shadow_source", -CARD_OFFSET)->setTouchable(false);
    addPart("block_source", 0);
    const auto card = addPart("card_source", CARD_OFFSET);
    card->setTint(FLOORS[tile.floor]);
    const auto item = add<Image>(picture);
    item->alignPivot();
    item->setPosition(card->bounds().center());
    _veil = addPart("card_source", CARD_OFFSET);
    _veil->setTint(VEIL);
    _veil->setAlpha(0.75f);
    _selection = addPart("selection", 0);
    _selection->setTint(SHADE);
    _selection->hide();
}

void Block::unveil(double seconds)
{
    _veil->tween(seconds, {.alpha = 0});
}

} // namespace sweetymahjong
