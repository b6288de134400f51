/*
 * Connects the pond, which holds the kinds of frogs and the rules, with the frogs on screen. A
 * touch starts a jump; when the frog comes down, land() tells the pond, which either refuses, so
 * that jumpBack() returns the frog, or accepts. onVanish(), onFall() and onDropIn() repeat the
 * pond's steps on screen, and onMoveEnd() moves the queue up and ends the move. _row keeps the row
 * of the jump until then, and touches stay off in the meantime.
 */
#include "app/activity/composition/frogbounce/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;
using composition::MatchThree;

namespace frogbounce
{

namespace
{

constexpr Grid GRID{{Pond::COLS, Pond::ROWS}, Game::TILE_SIZE};
constexpr float QUEUE_X = -288; // from the pond's left edge
constexpr float PLANTS_X = 304;
constexpr double JUMP_TIME = 0.3; // for the way up, and again for the way down
constexpr double NOTICE_TIME = 1, CHEER_TIME = 3;

} // namespace

void Game::initViews()
{
    _pond = std::make_unique<Pond>(Stage::get().random(), *this);
    addPlants();
    const auto field = add<Node>();
    field->add<TiledImage>(texture("lotus_leaf"), GRID.cellWidth, GRID.height())->setX(QUEUE_X);
    field->add<TiledImage>(texture("lotus_leaf"), GRID.width(), GRID.height());
    _frogs = field->add<PieceLayer<Frog>>(GRID, FOOT_IN_TILE);
    BaseDashBoard::fitBelow(*field);
    _notice = add<Notice>("No Possible Moves");
}

void Game::addPlants()
{
    const auto pictures = textures("water_plant_");
    const int kindCount = static_cast<int>(pictures.size());
    Ring kinds(shuffledKinds(kindCount * kindCount, kindCount, Stage::get().random()));
    // Plants further down are added later and so overlap the ones above; the last one's foot may
    // lie below the stage's bottom edge.
    for (float y = 2 * TILE_SIZE; y < Stage::get().height() + TILE_SIZE; y += TILE_SIZE)
    {
        const auto plant = add<Image>(pictures[kinds.next()]);
        plant->alignPivot(0.5f, 1);
        plant->setPosition(PLANTS_X, y);
        plant->setTouchable(false);
    }
}

void Game::initControllers()
{
    _frogs->onTapped([this](Cell cell) { jump(cell); });
}

void Game::prepare(int)
{
    _notice->hide();
    _isRemovalReported = false;
    _pond->deal();
    _frogs->clear();
    for (int index = 0; index < GRID.size(); ++index)
    {
        const Cell cell = GRID.cellOf(index);
        _frogs->put(cell, make<Frog>(content(), _pond->at(cell)));
    }
    for (int row = 0; row < Pond::ROWS; ++row)
        addToQueue(row, row);
    _frogs->setTouchable(true);
}

void Game::init(int)
{
    everyTick([this](double elapsed) { _pond->advance(elapsed); });
}

Point Game::queuePlace(int row) const
{
    return _frogs->placeOf({0, row}) + Point{QUEUE_X, 0};
}

// Queue frogs live in the same layer as the pond's. fromRow is where the frog first stands: its
// own row in prepare(), one row below the pond in advanceQueue().
void Game::addToQueue(int row, int fromRow)
{
    _queue[row] = _frogs->add<Frog>(content(), _pond->waitingKind(row));
    _queue[row]->setPosition(queuePlace(fromRow));
    _queue[row]->setTouchable(false);
}

// --- The jump

void Game::jump(Cell cell)
{
    _frogs->setTouchable(false);
    play(SoundManager::SELECT);
    _row = cell.row;
    // Counted before land() changes the pond. The event is due after the flight of 0.6 seconds and
    // one interval; with a count of zero nothing is reported.
    if (const int leavingCount = _pond->countLeaving(cell); leavingCount > 0)
        raiseAfter(2 * JUMP_TIME + MatchThree::INTERVAL_TIME, UPDATE_SCORE, {{"streak", leavingCount}});
    _frogs->at(cell)->dive();
    leap(*_queue[_row], _frogs->placeOf(cell).x, [this, cell] { land(cell); });
}

void Game::leap(Frog& frog, float x, std::function<void()> then)
{
    movesFor(2 * JUMP_TIME);
    frog.toTop();
    frog.jump();
    // x runs evenly for the whole flight while y rises by a tile and falls by a tile, so the frog
    // lands at the height it started from.
    frog.tween(2 * JUMP_TIME, {.x = x, .ease = Ease::LINEAR});
    frog.timeline()
        .move(frog, JUMP_TIME, {.dy = -TILE_SIZE})
        .move(frog, JUMP_TIME, {.dy = TILE_SIZE, .ease = Ease::QUAD_IN})
        .call(std::move(then));
}

void Game::land(Cell cell)
{
    if (!_pond->jump(cell))
        return jumpBack(cell);
    _frogs->at(cell)->removeFromParent();
    _frogs->put(cell, _queue[_row]);
    _queue[_row]->smile();
    // The score for this removal is already scheduled since the touch, so onVanish() skips one
    // report and raises the event itself for removals that follow.
    _isRemovalReported = true;
}

void Game::jumpBack(Cell cell)
{
    leap(*_queue[_row], queuePlace(_row).x,
         [this, cell]
         {
             _queue[_row]->idle();
             // This also brings back into view the frog that dive() has hidden.
             _frogs->at(cell)->idle();
             _frogs->setTouchable(true);
         });
}

// --- After the landing

void Game::onVanish(const std::vector<Cell>& cells)
{
    play(SoundManager::CORRECT);
    for (const Cell cell : cells)
        _frogs->at(cell)->smile();
    _frogs->vanish(cells, MatchThree::DISAPPEAR_TIME);
    if (!std::exchange(_isRemovalReported, false))
        raise(UPDATE_SCORE, {{"streak", static_cast<int>(cells.size())}});
}

void Game::onFall(Cell from, Cell to)
{
    _frogs->move(from, to, MatchThree::FALLING_TIME);
}

void Game::onDropIn(Cell cell, int kind, double delay)
{
    _frogs->drop(cell, make<Frog>(content(), kind), MatchThree::FALLING_TIME, delay);
}

void Game::onMoveEnd()
{
    advanceQueue();
    if (_pond->hasMove() || isInstruction()) // a practice needs no further move
    {
        _frogs->setTouchable(true);
        return raise(LEVEL_COMPLETE, true);
    }
    raise(STOP_TIMER);
    _notice->appear();
    raiseAfter(NOTICE_TIME, LEVEL_COMPLETE, false);
}

void Game::advanceQueue()
{
    movesFor(JUMP_TIME);
    // The pond goes first, since addToQueue() asks it for the kind of the new frog.
    _pond->advanceQueue(_row);
    // After a jump from row 2, the frogs from row 3 on go up one place, rows 0 and 1 stay, and the
    // last place is filled anew.
    std::shift_left(_queue.begin() + _row, _queue.end(), 1);
    addToQueue(Pond::ROWS - 1, Pond::ROWS);
    for (int row = _row; row < Pond::ROWS; ++row)
        _queue[row]->tween(JUMP_TIME, {.y = queuePlace(row).y});
}

void Game::celebrate()
{
    steps().when([this] { return _pond->isQuiet(); },
                 [this]
                 {
                     movesFor(CHEER_TIME);
                     // The children include the queue's frogs as well as the pond's; the cast
                     // needs this layer to hold nothing but frogs.
                     for (const auto& frog : _frogs->children())
                         static_cast<Frog&>(*frog).rejoice();
                 });
}

} // namespace frogbounce
