#pragma once

#include "app/activity/composition/pipering/Pipes.h"
#include "app/view/base/GameNode.h"

namespace pipering
{

constexpr float TILE_SIZE = 80;

// How a pipe looks.
enum class Shine
{
    NORMAL,   // on the field
    ACTIVE,   // in the player's hand, or in a ring that vanishes
    HIGHLIGHT // in the cell about which the block in hand turns
};
std::string pictureNameOf(Pipe pipe, Shine shine);

// The block in the player's hand. Its position is the middle of the cell about which it is turned.
class Block : public GameNode
{
public:
    Block(stage::Ref<GameContent> content, Kind kind, int quarterTurns = 0, Cell cell = {});

    Kind kind() const { return _kind; }
    int quarterTurns() const { return _quarterTurns; }
    void moveTo(Cell cell);
    void turnLeft();
    // The block's parts, with their cells on the field.
    std::vector<BlockPart> parts() const;

private:
    void showPipes();

    Kind _kind;
    int _quarterTurns;
    Cell _cell;
    stage::Ref<stage::Node> _pipes;
};

} // namespace pipering
