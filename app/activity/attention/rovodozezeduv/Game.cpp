/*
 * Runs one throw per deal. prepare() hangs a new donut, init() starts it along with a repeating
 * check, and a touch cuts the rope. The check ends the throw as soon as its outcome is known and
 * reports it.
 */
#include "app/activity/attention/rovodozezeduv/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <numeric>

using namespace stage;

namespace rovodozezeduv
{

void Game::initViews()
{
    _donuts = Ring(textures("donut_"));
    std::vector<int> columns(Throw::COLUMN_COUNT);
    std::iota(columns.begin(), columns.end(), 1);
    _basketColumns = Ring<int>::shuffled(std::move(columns), Stage::get().random());

    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    const auto touchArea = add<Quad>(Stage::WIDTH, Stage::get().height() - TOP, WHITE, 0.f);
    touchArea->setY(TOP);
    // Cuts at the touch, not when the finger leaves: the donut won't wait.
    touchArea->onTouch(
        [this](const Touch& touch)
        {
            // Accepts one cut per throw, and only between init() and the outcome.
            if (!touch.began() || _throw->isCut() || !_throwChecks.isWaiting())
                return;
            play(SoundManager::SELECT);
            _throw->cut();
        });
}

void Game::prepare(int)
{
    if (_throw)
        _throw->removeFromParent();
    _throw = add<Throw>(content(), _donuts.next(), _basketColumns.next());
    // The throw lies above the touch area and would otherwise take its touches.
    _throw->setTouchable(false);
}

void Game::init(int)
{
    _throw->start();
    _throwChecks = every(1. / 60, [this] { checkThrow(); });
}

void Game::checkThrow()
{
    const auto isCaught = _throw->isCaught();
    // Empty while the outcome is open; after that it holds whether the basket caught the donut.
    if (!isCaught)
        return;
    // Stops the checks first, so that one throw is reported only once.
    _throwChecks.cancel();
    _throw->stop();
    if (*isCaught)
        _throw->sinkBasket();
    play(*isCaught ? SoundManager::CORRECT : SoundManager::FAIL);
    const Json result{{"result", *isCaught ? SUCCESS : FAIL}};
    raise(UPDATE_SCORE, result);
    raise(LEVEL_COMPLETE, result);
}

} // namespace rovodozezeduv
