#pragma once

#include "app/activity/ActivityRegistry.h"
#include "app/model/RunResult.h"
#include "stage/display/Node.h"

// Runs one activity at a time: makes it from its entry in the catalogue, and removes it whichever way it
// ends. A screen from which the player starts activities has a host, and gives it functions to call:
//     _host = add<ActivityHost>(ActivityHost::Owner{.onGone = [this](const auto& best) { ... }});
//     _host->launch({.no = "12"});
class ActivityHost : public stage::Node
{
public:
    // The best run since the launch; nothing when none has ended.
    using Best = std::optional<RunResult>;

    struct Owner
    {
        // Called when the activity is gone: completed, left by the player, or impossible to open.
        std::function<void(const Best& run)> onGone;
        // Called as soon as a run has ended, and again if late points change its score. `best` is the best
        // run since the launch.
        std::function<void(const RunResult& best)> onRunEnded = {};
        // Called when the activity is paused and hidden. It waits for activity()->resume(), restart(),
        // howToPlay() or quit().
        std::function<void()> onPause;
    };
    explicit ActivityHost(Owner owner);
    ~ActivityHost() override;

    struct Launch
    {
        std::string no;
        std::string data = {}; // "asset=...&data=..."; if empty, taken from the catalogue
        std::string source = {};
    };
    // Returns false and logs it when there is no such activity.
    bool launch(const Launch& launch);
    // Removes the activity without calling `onGone`, and returns its best run.
    Best close();

    BaseActivity* activity() const { return _activity.get(); }

private:
    Owner _owner;
    stage::Ref<BaseActivity> _activity;
};
