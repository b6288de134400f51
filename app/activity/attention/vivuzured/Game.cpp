/*
 * Draws a Sty and turns taps into moves on it. A tap passes through touch to choose, which marks
 * the targets of a piggy, or to move, which changes the Sty first and then animates the pieces to
 * match. The Sty holds the rules and _piggies the pictures, so both must change together. A move
 * that wins the level or leaves no further move ends in finish, while the replay key reports a
 * loss directly.
 */
#include "app/activity/attention/vivuzured/Game.h"

#include "app/kit/Chosen.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace vivuzured
{

namespace
{

constexpr float TILE_SIZE = 96;
constexpr double MOVE_TIME = 0.5;
constexpr double LOOK_TIME = 1; // after the last move

} // namespace

void Game::initViews()
{
    _quilt = add<Node>();
    _giveUpKey = add<EdgeKey>(texture("icon_replay"));
    _giveUpKey->onTriggered([this] { raise(LEVEL_COMPLETE, false); });
}

void Game::prepare(int level)
{
    _sty.emplace(isInstruction() ? Json::parse(document().xml.child("sample").text()).value_or(Json::record())
                                 : document().level(level).json);
    // The old cell belongs to the previous sty.
    _chosenCell.reset();
    if (isInstruction())
        _giveUpKey->makeRoomForArrow();
    _quilt->removeChildren();
    layOut({_sty->size(), TILE_SIZE});
    BaseDashBoard::fitBelow(*_quilt);
}

void Game::layOut(const Grid& grid)
{
    _quilt->add<TiledImage>(texture("tile_floor"), grid.width(), grid.height(), 0x686FD0)
        ->setFilter(Filter::shadow());
    _quilt->add<TiledImage>(texture("lamplight"), grid.width(), grid.height());
    // Added before the piggies, so the marks lie beneath them.
    _targetMarks = _quilt->add<Node>();
    _piggies = _quilt->add<PieceLayer<Piggy>>(grid);
    _piggies->clear();
    _piggies->onTapped([this](Cell cell) { touch(cell); });
    for (int i = 0; i < grid.size(); ++i)
    {
        const Cell cell = grid.cellOf(i);
        if (_sty->hasPiggy(cell))
            _piggies->put(cell, make<Piggy>(content()->assets, (*_sty)[cell]));
        else if ((*_sty)[cell] == Sty::OBSTACLE_TILE)
        {
            const auto obstacle = _piggies->add<Image>(texture("obstacle"));
            obstacle->alignPivot();
            obstacle->setPosition(grid.middleOf(cell));
        }
    }
}

// --- The player's choice

void Game::touch(Cell cell)
{
    // A tap on another piggy changes the choice. A tap on an obstacle or on a cell out of reach is
    // ignored and leaves the choice as it is.
    if (_sty->hasPiggy(cell))
        return choose(cell);
    if (!_chosenCell)
        return;
    const auto targets = _sty->targets(*_chosenCell);
    if (std::ranges::find(targets, cell) != targets.end())
        move(cell);
}

void Game::choose(Cell piggy)
{
    if (piggy == _chosenCell)
        return;
    // Comes before the check for targets, so a tap on a piggy that can't move also drops the
    // earlier choice.
    chooseNone();
    if (_sty->targets(piggy).empty())
        return play(SoundManager::WRONG);
    play(SoundManager::SHUFFLE);
    _chosenCell = piggy;
    _piggies->at(piggy)->toTop();
    setChosen(*_piggies->at(piggy), true);
    showTargets();
}

void Game::chooseNone()
{
    _targetMarks->removeChildren();
    if (_chosenCell)
        setChosen(*_piggies->at(*_chosenCell), false);
    _chosenCell.reset();
}

void Game::showTargets()
{
    for (const Cell target : _sty->targets(*_chosenCell))
    {
        const auto mark = _targetMarks->add<Image>(texture("tile_selected"));
        mark->alignPivot();
        mark->setPosition(_piggies->placeOf(target));
        mark->setScale(0.6f);
        mark->tween(0.2, {.scale = 1});
    }
}

// --- The move

void Game::move(Cell target)
{
    // Copied because chooseNone() empties _chosenCell.
    const Cell start = *_chosenCell;
    chooseNone();
    for (const Cell cell : _sty->move(start, target))
    {
        const auto leaptPiggy = _piggies->takeOut(cell);
        leaptPiggy->tween(MOVE_TIME,
                          {.dy = -2 * TILE_SIZE,
                           .alpha = 0,
                           .rotation = 2 * PI,
                           .ease = Ease::CUBIC_IN,
                           .then = [&leaptPiggy = *leaptPiggy] { leaptPiggy.removeFromParent(); }});
    }
    _piggies->move(start, target, MOVE_TIME);
    Piggy& piggy = *_piggies->at(target);
    piggy.tween(MOVE_TIME / 2, {.scale = 1.3f}); // as if it came towards the viewer
    // Takes over after 0.25 s, so growing and shrinking together fill the 0.5 s of the move.
    piggy.tween(MOVE_TIME / 2, {.scale = 1, .ease = Ease::QUAD_IN, .delay = MOVE_TIME / 2});
    // The Sty already holds the sleeping kind; the picture follows only when the piggy has
    // arrived.
    if ((*_sty)[target] == Sty::ONESLEEP_TILE)
        after(MOVE_TIME, [&piggy] { piggy.become(Sty::ONESLEEP_TILE); });

    report(UPDATE_SCORE, true, _piggies->toStage(_piggies->placeOf(target)));
    // Tested apart from canAnyMove(), since a lone JUMP_TILE piggy has no move left and yet has
    // won.
    const bool isWon = _sty->piggyCount() == 1;
    if (isWon || !_sty->canAnyMove())
        finish(isWon);
}

void Game::finish(bool isWon)
{
    // No tap may start another move while the result is pending.
    setTouchable(false);
    raise(STOP_TIMER);
    raiseAfter(LOOK_TIME, LEVEL_COMPLETE, isWon);
}

} // namespace vivuzured
