/*
 * Takes one suitcase per level through its stages: it drops in, stays open for a look, has its
 * things moved, and leaves once the PlayGround reports its result. That report ends in endLevel(),
 * which raises the game's own LEVEL_COMPLETE after the exit.
 */
#include "app/activity/memory/suitcase/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace suitcase
{

namespace
{

// By level. The last size is also that of all later levels.
constexpr GridSize GRID_SIZES[] = {{2, 2}, {2, 2}, {3, 2}, {3, 3}, {4, 3}};
constexpr double MOVE_TIME = 1;
constexpr double LOOK_TIME = 3;

} // namespace

void Game::prepare(int level)
{
    removeChildren();
    // Levels count from 1: level 3 takes index 2, and level 7 is cut to 5 and takes index 4.
    const GridSize size = GRID_SIZES[std::min<std::size_t>(level, std::size(GRID_SIZES)) - 1];
    // Level 1 packs 2 things into 4 compartments; from level 11 on, all 12 are full.
    _suitcase = add<PlayGround>(content(), size, std::min(level + 1, size.size()));
    _suitcase->on(LEVEL_COMPLETE, [this](const Event& event) { endLevel(event["result"] == SUCCESS); });
    BaseDashBoard::fitBelow(*_suitcase);

    const float y = _suitcase->y();
    _suitcase->setY(-_suitcase->height());
    _suitcase->tween(MOVE_TIME, {.y = y, .onStart = [this] { play(SoundManager::SHUFFLE); }});
    arriveIn(MOVE_TIME);
}

void Game::init(int)
{
    after(LOOK_TIME,
          [this]
          {
              if (isOver())
                  return;
              // This is the PlayGround's time of 3 seconds for closing, waiting and opening, not
              // the MOVE_TIME above.
              movesFor(PlayGround::MOVE_TIME);
              _suitcase->moveThings();
          });
}

void Game::endLevel(bool isRight)
{
    if (isInstruction() && isRight) // the suitcase stays, so that the player can look at it
        return raise(LEVEL_COMPLETE, true);
    _suitcase->tween(MOVE_TIME, {.y = Stage::get().height() + _suitcase->height(), .ease = Ease::QUAD_IN});
    raiseAfter(MOVE_TIME, LEVEL_COMPLETE, isRight);
}

} // namespace suitcase
