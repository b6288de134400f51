/*
 * Leads a level from the falling grid to its exit. prepare() builds the grid and parks it above
 * the screen, init() drops it, shows the pattern for a while and then allows touches, and
 * onChosen() follows each choice until the pattern is found or a wrong tile ends the level. The
 * steps are not chained but timed by delays, so the time constants have to fit together.
 */
#include "app/activity/memory/brainpatterns/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace brainpatterns
{

namespace
{

constexpr double DROP_TIME = 0.4;
// Counted from the start of the fall, so it must be longer than DROP_TIME. The grid lies still for
// 0.4 seconds before the pattern turns up.
constexpr double SHOW_DELAY = 0.8;
constexpr double LOOK_TIME = 0.8; // for every TILES_PER_LOOK_TIME tiles
constexpr int TILES_PER_LOOK_TIME = 9;

} // namespace

void Game::prepare(int level)
{
    removeChildren();
    addFireflies();
    const LevelData data = document().level(level);
    _tiles =
        add<PlayGround>(content(), data["cols"].integer(), data["rows"].integer(), data["targets"].integer());
    BaseDashBoard::fitBelow(*_tiles);
    // The resting place is known only after the grid has been fitted, and must be saved before the
    // grid is moved out of sight.
    _restingY = _tiles->y();
    _tiles->setY(-_tiles->height());
    _tiles->setTouchable(false);
    _tiles->onChosen([this](bool isRight) { onChosen(isRight); });
    arriveIn(0); // the tiles fall in as the level begins, so they aren't faded in
}

// Adds the fireflies here and not to the background, whose shade would dim them.
void Game::addFireflies()
{
    constexpr struct
    {
        Point fromMiddle;
        float size;
    } FIREFLIES[] = {{{-490, -60}, 1},    {{-404, 80}, 0.8f}, {{-310, -180}, 0.6f}, {{-550, -230}, 0.7f},
                     {{370, -150}, 0.7f}, {{480, 0}, 1},      {{560, -180}, 0.6f},  {{450, 140}, 0.7f}};
    for (const auto& [fromMiddle, size] : FIREFLIES)
    {
        const auto firefly = add<Image>(texture("firefly"));
        firefly->setTouchable(false);
        firefly->alignPivot();
        firefly->setPosition(Point{Stage::WIDTH, Stage::get().height()} * 0.5f + fromMiddle);
        firefly->setScale(size);
    }
}

void Game::showPattern()
{
    play(SoundManager::SHUFFLE);
    _tiles->tween(DROP_TIME, {.y = _restingY});
    after(SHOW_DELAY, [this] { _tiles->showPattern(); });
}

void Game::init(int)
{
    showPattern();
    // A grid of 18 tiles is hidden after 0.8 + 0.8 * 18 / 9 = 2.4 seconds. Touches stay off until
    // then.
    after(SHOW_DELAY + LOOK_TIME * _tiles->childCount() / TILES_PER_LOOK_TIME,
          [this]
          {
              _tiles->hidePattern();
              _tiles->setTouchable(true);
          });
}

void Game::onChosen(bool isRight)
{
    constexpr double LAST_LOOK_TIME = 1, LEAVE_TIME = 0.4;
    reportAfter(FlipKey::FLIP_TIME, UPDATE_SCORE, isRight);
    // The playground has already struck a right tile off the pattern, so the last one counts as
    // found here.
    if (isRight && !_tiles->isPatternFound())
    {
        after(FlipKey::FLIP_TIME, [this] { _tiles->showNext(); });
        return;
    }
    // From here on showNext() is not called, so a tile that is still waiting for its turn stays
    // face down.
    _tiles->setTouchable(false);
    constexpr double LEAVE_AFTER = FlipKey::FLIP_TIME + LAST_LOOK_TIME;
    _tiles->tween(LEAVE_TIME, {.y = Stage::get().height(), .delay = LEAVE_AFTER});
    // `isRight` is true here only if the pattern is complete, so it doubles as the result of the
    // level.
    raiseAfter(LEAVE_AFTER + LEAVE_TIME, LEVEL_COMPLETE, isRight);
}

} // namespace brainpatterns
