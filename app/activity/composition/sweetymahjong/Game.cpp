#include "app/activity/composition/sweetymahjong/Game.h"

#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace sweetymahjong
{

namespace
{

constexpr double ANIM_TIME = 0.3;
constexpr double LAST_LOOK_TIME = 0.6; // at the empty table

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
    _board->setTouchable(true);
    BaseDashBoard::fitBelow(*_board);
    for (int tile = 0; tile < static_cast<int>(_board->heap().tiles().size()); ++tile)
        _board->block(tile).onTouch(
            [this, tile](const Touch& touch)
            {
                if (touch.ended())
                    onTapped(tile);
            });
}

void Game::onTapped(int tile)
{
    if (!_board->heap().isFree(tile))
        return play(SoundManager::BEEP);
    if (_selected && _selected != tile)
        return judge(*std::exchange(_selected, {}), tile);
    play(SoundManager::SELECT);
    _board->block(tile).setSelected(!_selected);
    _selected = _selected ? std::nullopt : std::optional(tile);
}

void Game::judge(int first, int second)
{
    _board->setTouchable(false);
    Block& chosen = _board->block(second);
    chosen.setSelected(true);
    const auto& tiles = _board->heap().tiles();
    const bool isPair = tiles[first].kind == tiles[second].kind;
    report(UPDATE_SCORE, isPair, chosen.toStage({Block::WIDTH / 2, Block::HEIGHT / 2}));
    if (isPair)
        return take(first, second);
    after(ANIM_TIME,
          [this, first, second]
          {
              _board->setTouchable(true);
              for (const int tile : {first, second})
                  _board->block(tile).setSelected(false);
          });
}

void Game::take(int first, int second)
{
    Heap& heap = _board->heap();
    for (const int tile : {first, second})
    {
        heap.take(tile);
        _board->block(tile).tween(ANIM_TIME, {.alpha = 0});
    }
    const bool isCleared = heap.isEmpty(), isLevelOver = !heap.hasPair();
    after(ANIM_TIME,
          [this, first, second, isCleared, isLevelOver]
          {
              for (const int tile : {first, second})
                  _board->block(tile).removeFromParent();
              _board->unveilFree(ANIM_TIME);
              _board->setTouchable(!isLevelOver);
              if (isLevelOver && !isCleared)
                  _notice->appear();
          });
    if (!isLevelOver)
        return;
    raise(STOP_TIMER);
    raiseAfter(ANIM_TIME + (isCleared ? LAST_LOOK_TIME : 0), LEVEL_COMPLETE, isCleared);
}

} // namespace sweetymahjong
