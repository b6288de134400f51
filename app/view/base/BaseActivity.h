#pragma once

#include "app/activity/ActivityRegistry.h"
#include "stage/data/Json.h"
#include "stage/display/Node.h"

// One game from its title to its result. Whoever launches it listens to its events and takes it down.
class BaseActivity : public stage::Node
{
public:
    static constexpr const char* ACTIVITY_COMPLETE = "activity_complete";
    static constexpr const char* HALT_ACTIVITY = "halt_activity";
    static constexpr const char* ACTIVITY_PAUSE = "activity_pause";

    explicit BaseActivity(const GameData& gameData) : _gameData(gameData) {}

    virtual void resume() { Node::resume(); }
    virtual void quit() { raise(HALT_ACTIVITY); }
    // Before it is taken off the stage.
    virtual void dispose() {}

    const GameData& gameData() const { return _gameData; }
    // How the run stands: {state, level, trial, score, time}.
    virtual stage::Json progress() const { return stage::Json::record(); }

private:
    GameData _gameData;
};
