#pragma once

#include "app/activity/ActivityRegistry.h"
#include "app/model/RunResult.h"
#include "stage/display/Node.h"

// Runs one activity at a time: makes it from its entry in the catalogue, and removes it whichever way it
// ends. A screen from which the player starts activities has a host, and gives it functions to call:
//     _host = add<ActivityHost>(ActivityHost::Callbacks{.onGone = [this](const auto& best) { ... }});
//     _host->launch({.no = "12"});
class ActivityHost : public stage::Node
{
public:
    // The best run since the launch; nothing when none has ended.
    using BestRun = std::optional<RunResult>;

    struct Callbacks
    {
        // Called when the activity is gone: completed, left by the player, or impossible to open.
        std::function<void(const BestRun& run)> onGone;
        // Called as soon as a run has ended, and again if points that arrive later change its score. `best`
        // is the best run since the launch.
        std::function<void(const RunResult& best)> onRunEnded = {};
        // Called when the activity has been paused and hidden. Afterwards call activity()->resume(),
        // restart(), howToPlay() or quit().
        std::function<void()> onPause;
    };
    explicit ActivityHost(Callbacks callbacks);
    ~ActivityHost() override;

    struct Launch
    {
        std::string no;
        std::string data = {};   // "asset=...&data=..."; if empty, taken from the catalogue
        std::string source = {}; // the screen that launches the activity, such as "allgames"
    };
    // If there is no such activity, logs an error and returns false.
    bool launch(const Launch& launch);
    // Removes the activity without calling `onGone`, and returns its best run.
    BestRun close();

    BaseActivity* activity() const { return _activity.get(); }

private:
    Callbacks _callbacks;
    stage::Ref<BaseActivity> _activity;
};
