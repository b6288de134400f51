/*
 * Shows the block in the player's hand and keeps its kind, turn and cell. The logical state
 * changes at once and the picture follows by a short tween, so parts() gives the new cells even
 * while the block still moves.
 */
#include "app/activity/composition/pipering/Block.h"

#include "stage/display/Filter.h"
#include "stage/display/Image.h"

using namespace stage;

namespace pipering
{

namespace
{

constexpr double MOVE_TIME = 0.1;
constexpr Grid GRID{{}, TILE_SIZE};

} // namespace

std::string pictureNameOf(Pipe pipe, Shine shine)
{
    // The names follow the order of Shine, and the places below that of the pipe numbers: pipe 3
    // with NORMAL gives "block_norm_23".
    constexpr const char* SHINE_NAMES[] = {"norm", "active", "highlight"};
    // Each pipe's row and column in the frame that all eight make.
    constexpr const char* PLACES[] = {"11", "12", "13", "23", "33", "32", "31", "21"};
    return std::string("block_") + SHINE_NAMES[static_cast<int>(shine)] + "_" + PLACES[pipe];
}

Block::Block(Ref<GameContent> content, Kind kind, int quarterTurns, Cell cell)
    : GameNode(std::move(content)), _kind(kind), _quarterTurns(quarterTurns), _cell(cell), _pipes(add<Node>())
{
    setTouchable(false);
    setPosition(GRID.middleOf(cell));
    setFilter(Filter::shadow({.distance = 9, .angle = PI / 3, .color = SHADE, .alpha = 0.5f, .blur = 4}));
    showPipes();
}

void Block::showPipes()
{
    _pipes->removeChildren();
    for (const auto& [cell, pipe] : partsOf(_kind, _quarterTurns))
    {
        const Shine shine = cell == Cell{} ? Shine::HIGHLIGHT : Shine::ACTIVE;
        const auto picture = _pipes->add<Image>(texture(pictureNameOf(pipe, shine)));
        picture->alignPivot();
        picture->setPosition(TILE_SIZE * static_cast<float>(cell.col),
                             TILE_SIZE * static_cast<float>(cell.row));
    }
}

void Block::moveTo(Cell cell)
{
    // A finger moving within one cell must not start the tween anew.
    if (cell == _cell)
        return;
    _cell = cell;
    const Point middle = GRID.middleOf(cell);
    tween(MOVE_TIME, {.x = middle.x, .y = middle.y});
}

void Block::turnLeft()
{
    // Adding 3 modulo 4 is one turn back without going negative: 0 becomes 3, and 3 becomes 2.
    _quarterTurns = (_quarterTurns + 3) & 3;
    showPipes();
    _pipes->setRotation(PI / 2); // the block still looks as before the turn
    _pipes->tween(MOVE_TIME, {.rotation = 0});
}

std::vector<BlockPart> Block::parts() const
{
    auto parts = partsOf(_kind, _quarterTurns);
    // partsOf() gives cells relative to the turning point: {1, 0} with the block at {5, 2} becomes
    // {6, 2}.
    for (BlockPart& part : parts)
        part.cell = part.cell + _cell;
    return parts;
}

} // namespace pipering
