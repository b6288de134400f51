/*
 * Lets the player select two free tiles and judges them as a pair. A tap goes to onTapped(), the
 * second tile of a choice to judge(), and a right pair on to take(). The heap changes at once,
 * while the blocks follow after an animation, during which the board takes no touches.
 */
#include "app/activity/composition/sweetymahjong/Game.h"

#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace sweetymahjong
{

namespace
{

constexpr double ANIM_TIME = 0.3;
constexpr double EMPTY_BOARD_TIME = 0.6; // from the removal of the last pair to the end of the level

} // namespace

void Game::initViews()
{
    _board = add<Board>(content());
    _notice = add<Notice>("No Possible Pairs");
}

void Game::prepare(int level)
{
    _notice->hide();
    _selected.reset();
    _board->deal(level);
    // Needed because take() leaves the board locked at the end of a level.
    _board->setTouchable(true);
    BaseDashBoard::fitBelow(*_board);
    // Each deal() makes new blocks, so the handlers must be attached anew.
    for (int tileIndex = 0; tileIndex < static_cast<int>(_board->heap().tiles().size()); ++tileIndex)
        _board->block(tileIndex).onTouch(
            [this, tileIndex](const Touch& touch)
            {
                if (touch.ended())
                    onTapped(tileIndex);
            });
}

void Game::onTapped(int tileIndex)
{
    if (!_board->heap().isFree(tileIndex))
        return play(SoundManager::BEEP);
    // Clears the selection before judging, so that the next tap starts a new pair.
    if (_selected && _selected != tileIndex)
        return judge(*std::exchange(_selected, {}), tileIndex);
    play(SoundManager::SELECT);
    // Here either nothing is selected or this same tile is, so a second tap on it deselects it.
    _board->block(tileIndex).setSelected(!_selected);
    _selected = _selected ? std::nullopt : std::optional(tileIndex);
}

void Game::judge(int firstIndex, int secondIndex)
{
    _board->setTouchable(false);
    Block& secondBlock = _board->block(secondIndex);
    secondBlock.setSelected(true);
    const auto& tiles = _board->heap().tiles();
    const bool isPair = tiles[firstIndex].kind == tiles[secondIndex].kind;
    report(UPDATE_SCORE, isPair, secondBlock.toStage({Block::WIDTH / 2, Block::HEIGHT / 2}));
    if (isPair)
        return take(firstIndex, secondIndex);
    after(ANIM_TIME,
          [this, firstIndex, secondIndex]
          {
              _board->setTouchable(true);
              for (const int tileIndex : {firstIndex, secondIndex})
                  _board->block(tileIndex).setSelected(false);
          });
}

void Game::take(int firstIndex, int secondIndex)
{
    Heap& heap = _board->heap();
    for (const int tileIndex : {firstIndex, secondIndex})
    {
        heap.take(tileIndex);
        _board->block(tileIndex).tween(ANIM_TIME, {.alpha = 0});
    }
    // A cleared heap has no pair either, so it also counts as the end of the level.
    const bool isCleared = heap.isEmpty(), isLevelOver = !heap.hasPair();
    after(ANIM_TIME,
          [this, firstIndex, secondIndex, isCleared, isLevelOver]
          {
              // The blocks leave the display but stay in the board's list, so the indices of the
              // others remain valid.
              for (const int tileIndex : {firstIndex, secondIndex})
                  _board->block(tileIndex).removeFromParent();
              _board->unveilFreeTiles(ANIM_TIME);
              _board->setTouchable(!isLevelOver);
              if (isLevelOver && !isCleared)
                  _notice->appear();
          });
    if (!isLevelOver)
        return;
    raise(STOP_TIMER);
    // A cleared level ends after 0.3 + 0.6 = 0.9 s, a stuck one after 0.3 s.
    raiseAfter(ANIM_TIME + (isCleared ? EMPTY_BOARD_TIME : 0), LEVEL_COMPLETE, isCleared);
}

} // namespace sweetymahjong
