#pragma once

#include "app/activity/composition/puzzleball/Strait.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace puzzleball
{

// The picture of a tile. A path from side to side has a bonus on it, which the king picks up.
class Block : public GameNode
{
public:
    static constexpr float TILE_SIZE = 128;

    // The vector from the middle of a tile to the middle of one of its sides.
    static stage::Point vectorTo(Direction side);

    Block(stage::Ref<GameContent> content, const Tile& tile, const stage::Ref<stage::Texture>& bonus);

    void giveBonus(); // call it only once

private:
    void addPath(const Tile& tile);
    void addLandmark(const char* name, Direction pathSide);

    stage::Ref<stage::Image> _bonus;
};

} // namespace puzzleball
