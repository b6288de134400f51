#include "app/activity/composition/puzzleball/Block.h"

using namespace stage;

namespace puzzleball
{

namespace
{

constexpr Point MIDDLE = {Block::TILE_SIZE / 2, Block::TILE_SIZE / 2};
// How far a path bends towards the tile's corner: 0 is the tile's middle, 1 the corner.
constexpr float BEND_FRACTION = 0.29f;

} // namespace

Point Block::vectorTo(Direction side)
{
    const Cell step = stepTo(side);
    return Point{static_cast<float>(step.col), static_cast<float>(step.row)} * (TILE_SIZE / 2);
}

Block::Block(Ref<GameContent> content, const Tile& tile, const Ref<Texture>& bonus)
    : GameNode(std::move(content))
{
    add<Image>(texture(tile.isRaft ? "wood_plate" : "island"));
    switch (tile.kind())
    {
    case Tile::Kind::BLANK:
        break;
    case Tile::Kind::DEPARTURE:
        addPath(tile);
        addLandmark("path_departure", *tile.to);
        break;
    case Tile::Kind::HOME:
        addPath(tile);
        addLandmark("path_home", *tile.from);
        break;
    case Tile::Kind::PATH:
        addPath(tile);
        _bonus = add<Image>(bonus);
        _bonus->alignPivot();
        _bonus->setPosition(MIDDLE + (vectorTo(*tile.from) + vectorTo(*tile.to)) * BEND_FRACTION);
    }
}

// A path's picture is named after the sides where the path ends.
void Block::addPath(const Tile& tile)
{
    constexpr std::pair<Direction, const char*> SIDES[] = {{Direction::LEFT, "_left"},
                                                           {Direction::UP, "_up"},
                                                           {Direction::RIGHT, "_right"},
                                                           {Direction::DOWN, "_down"}};
    std::string name = "path";
    for (const auto& [side, word] : SIDES)
        if (tile.leadsTo(side))
            name += word;
    add<Image>(texture(name));
}

// Adds a landmark where the path from `pathSide` ends, a little past the tile's middle.
void Block::addLandmark(const char* name, Direction pathSide)
{
    const auto landmark = add<Image>(texture(name));
    landmark->alignPivot();
    landmark->setPosition(MIDDLE - vectorTo(pathSide) * 0.5f);
}

void Block::giveBonus()
{
    constexpr double LEAVING_TIME = 0.5;
    _bonus->tween(LEAVING_TIME, {.dy = -TILE_SIZE, .alpha = 0, .spin = 2 * PI});
    play(SoundManager::SELECT);
}

} // namespace puzzleball
