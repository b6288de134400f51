/*
 * Runs an activity from its catalogue entry to its removal. Except in the destructor, removal goes
 * through close(), whether an end event, the next launch or the owner asks for it. Only an end
 * event also calls onGone.
 */
#include "app/activity/ActivityHost.h"

#include "app/AppState.h"
#include "app/activity/LaunchRecord.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"

using namespace stage;

ActivityHost::ActivityHost(Callbacks callbacks) : _callbacks(std::move(callbacks)) {}

ActivityHost::~ActivityHost()
{
    if (!_activity)
        return;
    _activity->clearListeners(); // record() mustn't call back an owner that is being destroyed, too
    _activity->record();
}

bool ActivityHost::launch(const Launch& launch)
{
    close();
    const Xml entry = AppState::get().policy.child("source").child("activity", "no", launch.no);
    const std::string className = entry.attribute("className");
    // Covers both an unknown number and an entry whose class isn't registered.
    if (!ActivityRegistry::has(className))
    {
        logLine("There is no activity number " + launch.no + ".");
        return false;
    }

    _activity = ActivityRegistry::create(
        className,
        launchRecord(className, launch.data.empty() ? entry.attribute("data") : launch.data, launch.source));
    for (const char* const endEvent : {BaseActivity::ACTIVITY_COMPLETE, BaseActivity::HALT_ACTIVITY})
        _activity->on(endEvent, [this](auto&) { _callbacks.onGone(close()); });
    if (_callbacks.onRunEnded)
        _activity->on(BaseActivity::RUN_ENDED, [this](auto&) { _callbacks.onRunEnded(*_activity->best()); });
    _activity->on(BaseActivity::ACTIVITY_PAUSE, [this](auto&) { _callbacks.onPause(); });
    add(_activity);
    return true;
}

ActivityHost::BestRun ActivityHost::close()
{
    if (!_activity)
        return {};
    // Recorded while the listeners are still connected, so that the owner hears of a run that this
    // ends.
    _activity->record();
    const BestRun best = _activity->best();
    Stage::get().speaker().stopAll();
    _activity->clearListeners();
    _activity->removeFromParent();
    // The activity itself may be calling this, so it is destroyed after that call.
    after(0, [gone = std::move(_activity)] {});
    _activity = nullptr;
    return best;
}
