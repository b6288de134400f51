/*
 * Deals a PlayGround of cards for each level, lets it slide in and, after a time to look, turns
 * the cards down. The PlayGround signals when the deal is complete, upon which the cards are
 * lifted away and the level is reported as won.
 */
#include "app/activity/memory/findtwins/Game.h"

#include "app/view/base/BaseDashBoard.h"

#include <algorithm>

using namespace stage;

namespace findtwins
{

namespace
{

constexpr float LIFT_HEIGHT = 200;
constexpr double MOVE_TIME = 0.5;
constexpr double REVEAL_TIME = 2; // before the cards turn face down

} // namespace

void Game::prepare(int level)
{
    constexpr int MAX_COLS = 6, ROWS = 2;
    removeChildren();
    // Level 1 gives 2 columns and so 4 cards; from level 5 on there are 6 columns and 12 cards.
    _cards = add<PlayGround>(content(), std::min(level + 1, MAX_COLS), ROWS);
    _cards->on(LEVEL_COMPLETE, [this](const Event&) { liftCards(); });
    BaseDashBoard::fitBelow(*_cards);

    // Has to follow fitBelow(), as the tween moves the cards back down by the same 200 to the
    // place they have now.
    _cards->moveBy(0, -LIFT_HEIGHT);
    _cards->setAlpha(0);
    _cards->tween(MOVE_TIME, {.dy = LIFT_HEIGHT, .alpha = 1, .ease = Ease::CUBIC_IN, .onStart = [this] {
                                  play(SoundManager::SHUFFLE);
                              }});
    arriveIn(MOVE_TIME);
}

void Game::init(int)
{
    after(REVEAL_TIME, [this] { _cards->turnAllDown(); });
}

void Game::liftCards()
{
    constexpr double LIFT_TIME = 1;
    _cards->tween(LIFT_TIME,
                  {.dy = -LIFT_HEIGHT,
                   .alpha = 0,
                   .ease = Ease::QUAD_IN,
                   .delay = PlayGround::LOOK_TIME,
                   .onStart = [this] { play(SoundManager::SUCCESS); }});
    // Raised when the lift starts, not 1 s later when it ends.
    raiseAfter(PlayGround::LOOK_TIME, LEVEL_COMPLETE, true);
}

} // namespace findtwins
