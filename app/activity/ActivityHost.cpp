#include "app/activity/ActivityHost.h"

#include "app/AppState.h"
#include "app/activity/LaunchRecord.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"

using namespace stage;

ActivityHost::ActivityHost(Owner owner) : _owner(std::move(owner)) {}

ActivityHost::~ActivityHost()
{
    if (_activity)
        _activity->recordIfClosing();
}

bool ActivityHost::launch(const Launch& launch)
{
    close();
    const Xml entry = AppState::get().policy.child("source").child("activity", "no", launch.no);
    const std::string className = entry.attribute("className");
    if (!ActivityRegistry::has(className))
    {
        logLine("There is no activity number " + launch.no + ".");
        return false;
    }

    _activity = ActivityRegistry::create(
        className,
        launchRecord(className, launch.data.empty() ? entry.attribute("data") : launch.data, launch.source));
    _activity->on(BaseActivity::ACTIVITY_COMPLETE,
                  [this](auto&)
                  {
                      const RunResult run = _activity->result();
                      close();
                      _owner.onComplete(run);
                  });
    _activity->on(BaseActivity::HALT_ACTIVITY,
                  [this](auto&)
                  {
                      close();
                      _owner.onHalt();
                  });
    _activity->on(BaseActivity::ACTIVITY_PAUSE, [this](auto&) { _owner.onPause(); });
    add(_activity);
    return true;
}

void ActivityHost::close()
{
    if (!_activity)
        return;
    _activity->recordIfClosing();
    Stage::get().speaker().stopAll();
    _activity->clearListeners();
    _activity->removeFromParent();
    // It may be telling us so itself, and needs to finish its sentence.
    after(0, [gone = std::move(_activity)] {});
    _activity = nullptr;
}
