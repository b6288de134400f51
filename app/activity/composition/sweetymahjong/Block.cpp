/*
 * Builds the picture of one tile from layers: a shadow, and above it a node with the block, its
 * cards, the picture and the selection frame. A tile starts out blocked, with a jade card covering
 * the one in its floor's colour. unveil() fades the jade card out, and setSelected() moves the
 * tile and its shadow apart.
 */
#include "app/activity/composition/sweetymahjong/Block.h"

using namespace stage;

namespace sweetymahjong
{

namespace
{

constexpr float SHADOW_OFFSET = -2;

} // namespace

Block::Block(Ref<GameContent> content, const Heap::Tile& tile, const Ref<Texture>& picture)
    : GameNode(std::move(content))
{
    // Indexed by floor, so floors must lie between 0 and 4.
    constexpr Color FLOOR_COLORS[] = {0xFFF0C3, 0xFECA79, 0xF7C5B9, 0xF6BFAD, 0xEBB9D6};
    constexpr Color JADE = 0x4FA383; // of blocked tiles
    constexpr float BLOCKED_PICTURE_ALPHA = 0.7f;
    constexpr Point FLOOR_OFFSET = {8, 4}; // per floor, to the upper left
    constexpr float CARD_OFFSET = 2;

    const auto floor = static_cast<float>(tile.floor);
    // Higher floors are shifted to look stacked: column 2, row 1 on floor 1 gives (256 - 8, 96 -
    // 4) = (248, 92).
    setPosition(WIDTH * tile.col - FLOOR_OFFSET.x * floor, HEIGHT * tile.row - FLOOR_OFFSET.y * floor);
    _shadow = add<Image>(texture("shadow_source"));
    _shadow->setPosition(SHADOW_OFFSET, SHADOW_OFFSET);
    _shadow->setTouchable(false);
    _tile = add<Node>();
    const auto addPart = [this](const char* name, float offset)
    {
        const auto part = _tile->add<Image>(texture(name));
        part->setPosition(offset, offset);
        return part;
    };
    addPart("block_source", 0);
    const auto card = addPart("card_source", CARD_OFFSET);
    card->setTint(FLOOR_COLORS[tile.floor]);
    _jadeCard = addPart("card_source", CARD_OFFSET);
    _jadeCard->setTint(JADE);
    _picture = _tile->add<Image>(picture);
    _picture->alignPivot();
    _picture->setPosition(card->bounds().center());
    _picture->setAlpha(BLOCKED_PICTURE_ALPHA);
    _selection = addPart("selection", 0);
    _selection->setTint(SHADE);
    _selection->hide();
}

void Block::setSelected(bool isSelected)
{
    constexpr double LIFT_TIME = 0.1;
    const float lift = isSelected ? 4 : 0;
    _selection->setVisible(isSelected);
    // Only the parts move, the tile by -4 and the shadow from -2 to 2; the position of the block
    // itself stays as it was.
    _tile->tween(LIFT_TIME, {.x = -lift, .y = -lift});
    _shadow->tween(LIFT_TIME, {.x = SHADOW_OFFSET + lift, .y = SHADOW_OFFSET + lift});
}

// Calling this again on an unveiled tile does no harm, as the target values stay the same.
void Block::unveil(double seconds)
{
    if (seconds > 0)
    {
        _jadeCard->tween(seconds, {.alpha = 0});
        _picture->tween(seconds, {.alpha = 1});
        return;
    }
    _jadeCard->setAlpha(0); // without a tween, since Title draws the tile immediately
    _picture->setAlpha(1);
}

} // namespace sweetymahjong
