/*
 * Sets up a field of pipes for each level and listens to the player's drawing. Beginning a line
 * plays a sound; joining a pair leads to onJoined(), which decides whether the level is complete.
 */
#include "app/activity/thinking/zizazuvavu/Game.h"

#include "app/activity/thinking/zizazuvavu/Puzzles.h"
#include "app/model/LMS.h"
#include "app/view/base/BaseDashBoard.h"

using namespace stage;

namespace zizazuvavu
{

void Game::prepare(int level)
{
    // The practice always takes the first puzzle; otherwise the stored number of runs picks it.
    const int runCount = isInstruction() ? 0 : LMS::getInstance().load(document().key())["noRuns"].integer();
    _field = add<PipeField>(content()->assets, sizeOf(level), puzzlePairs(document(), level, runCount),
                            JOINS_DIAGONALLY);
    _field->onDrawn([this](PairLines::Change change) { onDrawn(change); });
    BaseDashBoard::fitBelow(*_field);
    _field->arrive();
    arriveIn(PipeField::MOVE_TIME);
}

void Game::onDrawn(PairLines::Change change)
{
    if (change == PairLines::Change::BEGUN)
        play(SoundManager::SELECT);
    if (change == PairLines::Change::JOINED)
        onJoined();
}

void Game::onJoined()
{
    const PairLines& lines = _field->lines();
    // In the practice, a join that leaves the blue pair open sounds wrong; in a real level an
    // unfinished field stays silent.
    if (isInstruction() ? lines.isJoined(BLUE_PAIR_INDEX) : lines.isComplete())
    {
        play(SoundManager::CORRECT);
        raise(LEVEL_COMPLETE, {{"result", SUCCESS}});
    }
    else if (isInstruction())
        play(SoundManager::WRONG);
}

} // namespace zizazuvavu
