#include "app/view/base/BaseGame.h"

void BaseGame::create()
{
    setTouchable(false);
    initVariables();
    initViews();
    initControllers();
}

void BaseGame::deal(int level)
{
    steps().clear();
    setTouchable(false);
    _level = level;
    _hasStarted = false;
    prepare(level);
}

void BaseGame::start()
{
    setTouchable(true);
    _hasStarted = true;
    init(_level);
}

void BaseGame::clear()
{
    steps().clear();
    setTouchable(false);
    clearGame();
}
