#include "app/activity/memory/brainpatterns/Game.h"

#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace brainpatterns
{

namespace
{

constexpr double DROP_TIME = 0.4;
constexpr double SHOWN_AT = 0.8;
constexpr double LOOK_TIME = 0.8; // for every nine tiles
constexpr int NO_TILES_A_LOOK = 9;

} // namespace

void Game::prepare(int level)
{
    removeChildren();
    const LevelData grid = document().level(level);
    _tiles =
        add<PlayGround>(content(), grid["cols"].integer(), grid["rows"].integer(), grid["targets"].integer());
    BaseDashBoard::fitBelow(*_tiles);
    _restingY = _tiles->y();
    _tiles->setY(-_tiles->height());
    _tiles->setTouchable(false);
}

void Game::showPattern()
{
    play(SoundManager::SHUFFLE);
    _tiles->tween(DROP_TIME, {.y = _restingY});
    after(SHOWN_AT, [this] { _tiles->showPattern(); });
}

void Game::init(int)
{
    showPattern();
    after(SHOWN_AT + LOOK_TIME * _tiles->childCount() / NO_TILES_A_LOOK,
          [this]
          {
              _tiles->hidePattern();
              _tiles->setTouchable(true);
          });
}

} // namespace brainpatterns
