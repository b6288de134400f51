#pragma once

#include "app/activity/ActivityRegistry.h"
#include "app/model/RunResult.h"
#include "stage/display/Node.h"

// Where an activity runs, one at a time: it is made from its entry in the catalogue, and taken down whichever
// way it ends. Whoever offers activities to the player owns a host and says what follows:
//     _host = add<ActivityHost>(ActivityHost::Owner{.onComplete = [this](const RunResult& run) { ... }});
//     _host->launch({.no = "12"});
class ActivityHost : public stage::Node
{
public:
    struct Owner
    {
        // The player has looked at the result of a run and goes on. The activity is gone.
        std::function<void(const RunResult& run)> onComplete;
        // The player gave up, or the activity can't run. It is gone.
        std::function<void()> onHalt;
        // It has hidden and waits for activity()->resume(), restart(), howToPlay() or quit().
        std::function<void()> onPause;
    };
    explicit ActivityHost(Owner owner);
    ~ActivityHost() override;

    struct Launch
    {
        std::string no;
        std::string data = {}; // "asset=...&data=..."; without it, the catalogue's
        std::string source = {};
    };
    // False, and a line in the log, when there is no such activity.
    bool launch(const Launch& launch);
    // Takes the activity down. The owner isn't told.
    void close();

    BaseActivity* activity() const { return _activity.get(); }

private:
    Owner _owner;
    stage::Ref<BaseActivity> _activity;
};
