/*
 * Runs a level from showing the rocks to judging the rail. prepare() builds a locked field, init()
 * hides the rocks and then unlocks it, and onDrawn() locks it again as soon as a rail is joined,
 * so one rail is judged per level.
 */
#include "app/activity/memory/railroadmap/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace railroadmap
{

void Game::prepare(int level)
{
    // Practice uses a fixed map, while a run gets a random one for its level.
    _field = add<PlayGround>(content()->assets,
                             isInstruction() ? sampleMap() : makeMap(level, Stage::get().random()));
    _field->setTouchable(false);
    _field->onDrawn([this](PairLines::Change change) { onDrawn(change); });
    BaseDashBoard::fitBelow(*_field);
    _field->arrive();
    arriveIn(PlayGround::MOVE_TIME);
}

void Game::init(int)
{
    constexpr double LOOK_TIME = 1.2;
    after(LOOK_TIME, [this] { _field->hideRocks(); });
    // Drawing starts once the rocks have finished hiding.
    after(LOOK_TIME + PlayGround::HIDE_TIME, [this] { _field->setTouchable(true); });
}

void Game::onDrawn(PairLines::Change change)
{
    if (change == PairLines::Change::BEGUN)
        play(SoundManager::SELECT);
    if (change != PairLines::Change::JOINED)
        return;
    _field->setTouchable(false);
    const bool isRight = _field->testRail();
    report(UPDATE_SCORE, isRight);
    // A player who has solved the practice needn't wait until the train is there.
    const double driveTime = isInstruction() && isRight ? 1 : 2;
    // This takes 1 second after a solved practice and 2 otherwise, also after a wrong rail in
    // practice.
    raiseAfter(driveTime, LEVEL_COMPLETE, isRight);
}

} // namespace railroadmap
