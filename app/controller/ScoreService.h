#pragma once

#include "app/model/ActivityKey.h"
#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <map>
#include <set>
#include <string>

// The online side of the activities' scores: sends the player's own, and reads the distribution of all
// players' scores.
class ScoreService
{
public:
    static ScoreService& getInstance();

    // Sends the newest recorded score if the service has none or a lower one. Only one upload per activity
    // runs at a time; once it has succeeded, a better score recorded meanwhile is sent, too.
    void upload(const ActivityKey& key);
    bool isUploading(const ActivityKey& key) const { return _uploadingActivities.contains(key.activity); }

    // The distribution of all players' scores, as last read; empty before that.
    const stage::Json& histogram(const ActivityKey& key) { return _histograms[key.activity]; }
    // Reads the histogram again; `done` is called only if that works.
    void readHistogram(stage::Steps& owner, const ActivityKey& key, std::function<void()> done);

private:
    std::set<std::string> _uploadingActivities;
    std::map<std::string, stage::Json> _histograms;
};
