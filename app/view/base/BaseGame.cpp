#include "app/view/base/BaseGame.h"

#include "stage/Stage.h"

void BaseGame::create()
{
    setTouchable(false);
    initVariables();
    initViews();
    initControllers();
}

void BaseGame::deal(int level)
{
    stage::Stage::get().cancelTouch(*this);
    steps().clear();
    resume(); // from the end of the last run
    setTouchable(false);
    _level = level;
    _hasStarted = _bringsPiecesIn = false;
    content()->document.drawVariants(stage::Stage::get().random());
    prepare(level);
}

void BaseGame::arriveIn(double seconds)
{
    _bringsPiecesIn = true;
    _arrival = after(seconds, [] {});
}

void BaseGame::start()
{
    if (!hasArrived())
    {
        _opening.cancel();
        _opening = steps().when([this] { return hasArrived(); }, [this] { start(); });
        return;
    }
    setTouchable(true);
    if (!std::exchange(_hasStarted, true))
        init(_level);
}

void BaseGame::close()
{
    _opening.cancel();
    setTouchable(false);
}

void BaseGame::halt()
{
    close();
    if (isLanding())
        steps().when([this] { return !isLanding(); }, [this] { hold(); });
    else
        hold();
}

void BaseGame::clear()
{
    steps().clear();
    setTouchable(false);
    clearGame();
}
