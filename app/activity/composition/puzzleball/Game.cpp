/*
 * Lets the player push rafts about and, once the path is whole, walks the king home along it. A
 * touch notes the raft and the cell under the finger; followFinger() moves the raft in the strait
 * first, then slides its picture there, and repeats this until the raft can go no further. When a
 * slide completes the way, walk() takes over and `_isMoving` stays true, which shuts out further
 * moves until prepare() sets up a level.
 */
#include "app/activity/composition/puzzleball/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace puzzleball
{

namespace
{

constexpr Grid GRID{Strait::SIZE, Block::TILE_SIZE};
constexpr double SLIDE_TIME = 0.2;
constexpr double STEP_TIME = 0.2; // in which the king crosses half a tile

// An arc round the corner of a tile, from the middle of one side to the middle of another.
Arc cornerArc(Point middle, Direction entry, Direction exit)
{
    // The centre is the tile's corner between the two sides. Entering at the left and leaving at
    // the bottom, the king circles the lower left corner. The remainder picks the short way round:
    // a turn of 3/2 PI becomes -PI/2.
    const float from = rotationOf(opposite(exit)), to = rotationOf(opposite(entry));
    return {.center = middle + Block::vectorTo(entry) + Block::vectorTo(exit),
            .radius = Block::TILE_SIZE / 2,
            .from = from,
            .to = from + std::remainder(to - from, 2 * PI)};
}

} // namespace

void Game::initVariables()
{
    _bonuses = Ring(textures("bonus_"));
}

void Game::prepare(int level)
{
    removeChildren();
    _blocks.clear();
    _isMoving = false;
    _strait.emplace(document().level(level).json);
    layWater();
    for (int i = 0; i < static_cast<int>(_strait->tiles().size()); ++i)
        addBlock(i);
    // Comes after the blocks so that the king stands in front of them. A level must have a
    // departure tile.
    addKing(*std::ranges::find(_strait->tiles(), Tile::Kind::DEPARTURE, &Tile::kind));
}

void Game::layWater()
{
    constexpr float FRAME_WIDTH = 8;
    constexpr Color SHALLOW_WATER_COLOR = 0x7FD6E8;
    _field = add<Node>();
    _field
        ->add<SlicedImage>(texture("tex_frame"), Insets::all(FRAME_WIDTH), GRID.width() + 2 * FRAME_WIDTH,
                           GRID.height() + 2 * FRAME_WIDTH)
        ->setPosition(-FRAME_WIDTH, -FRAME_WIDTH);
    _field->add<TiledImage>(texture("tex_water"), GRID.width(), GRID.height(), SHALLOW_WATER_COLOR);
    BaseDashBoard::fitBelow(*_field);
}

void Game::addBlock(int tileIndex)
{
    const Tile& tile = _strait->tiles()[tileIndex];
    const auto block = _field->add<Block>(content(), tile, _bonuses.next());
    const Rect box = GRID.boxOf(tile.cell);
    block->setPosition(box.x, box.y);
    block->setTouchable(tile.isRaft);
    block->onTouch(
        [this, tileIndex](const Touch& touch)
        {
            if (touch.cancelled())
                return;
            // Noted even while a raft is sliding; the next step then goes by the latest touch,
            // which may be on another raft.
            _touchedTileIndex = tileIndex;
            _targetCell = GRID.cellAt(touch.in(*_field));
            followFinger();
        });
    _blocks.push_back(block);
}

void Game::addKing(const Tile& departure)
{
    _king = _field->add<Actor>(content()->assets, "knight_front_",
                               Actor::Style{.framesPerSecond = 6, .anchor = {0.5f, 1}});
    _king->setTouchable(false);
    _king->setPosition(GRID.middleOf(departure.cell));
}

// Slides the touched tile by one cell at a time until it reaches the finger, which may be far ahead.
void Game::followFinger()
{
    // `_isMoving` is tested first because slide() changes the strait at once.
    if (_isMoving || !_strait->slide(_touchedTileIndex, _targetCell))
        return;
    _isMoving = true;
    const Rect box = GRID.boxOf(_strait->tiles()[_touchedTileIndex].cell);
    Block& block = *_blocks[_touchedTileIndex];
    if (const auto wayHome = _strait->wayHome(); !wayHome.empty())
    {
        block.tween(SLIDE_TIME, {.x = box.x, .y = box.y});
        return walk(wayHome);
    }
    block.tween(SLIDE_TIME,
                {.x = box.x,
                 .y = box.y,
                 .then = [this]
                 {
                     _isMoving = false;
                     followFinger();
                 }});
}

// --- The king

// Sends the king home as soon as the moving raft lies still.
void Game::walk(const std::vector<int>& wayHome)
{
    Timeline walk = timeline().wait(SLIDE_TIME);
    // Keeps pace with the timeline, since the bonuses and the report are timed from now. With one
    // path tile between departure and home, the bonus goes at 0.6 s, the king arrives at 1.0 s,
    // and the report follows at 1.2 s, when he has faded.
    double time = SLIDE_TIME;
    std::optional<Direction> entry;
    for (const int tileIndex : wayHome)
    {
        const Tile& tile = _strait->tiles()[tileIndex];
        const auto exit = tile.exit(entry);
        // At home there is no exit, so he keeps the heading with which he came in.
        const Direction heading = exit ? *exit : opposite(*entry);
        Motion step = {.ease = Ease::LINEAR, .onStart = [this, heading] { face(heading); }};
        const Point middle = GRID.middleOf(tile.cell);
        if (entry && exit && *exit != opposite(*entry))
            step.arc = cornerArc(middle, *entry, *exit);
        else
        {
            const Point end = exit ? middle + Block::vectorTo(*exit) : middle;
            step.x = end.x;
            step.y = end.y;
        }
        const bool isPath = entry && exit;
        if (isPath)
            pickUpBonus(tileIndex, time + STEP_TIME);
        // A path tile is crossed from side to side, but the first and last tiles only by half.
        const double stepTime = isPath ? 2 * STEP_TIME : STEP_TIME;
        walk.move(*_king, stepTime, std::move(step));
        time += stepTime;
        if (exit)
            entry = opposite(*exit);
    }
    walk.move(*_king, STEP_TIME, {.alpha = 0});
    reportAfter(time + STEP_TIME, LEVEL_COMPLETE, true);
}

void Game::face(Direction direction)
{
    // In the order of Direction: right, down, left, up.
    constexpr const char* ANIMATIONS[] = {"knight_right_", "knight_front_", "knight_left_", "knight_back_"};
    _king->act(ANIMATIONS[static_cast<int>(direction)]);
}

void Game::pickUpBonus(int tileIndex, double delay)
{
    // The strait already holds the raft's new cell, so the place is right even while the picture
    // still slides.
    const Point place = _field->toStage(GRID.middleOf(_strait->tiles()[tileIndex].cell));
    raiseAfter(delay, UPDATE_SCORE, {{"x", place.x}, {"y", place.y}});
    after(delay, [&block = *_blocks[tileIndex]] { block.giveBonus(); });
}

} // namespace puzzleball
