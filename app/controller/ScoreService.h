#pragma once

#include "app/model/ActivityKey.h"
#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <map>
#include <set>
#include <string>

// The scores of an activity as the world sees them: it hands the player's own on, and knows how all players'
// are spread.
class ScoreService
{
public:
    static ScoreService& getInstance();

    // Sends the newest recorded score when the world doesn't know the player yet, or only a lower one. One
    // request an activity is under way at a time; what has been achieved meanwhile is sent when it is
    // answered.
    void upload(const ActivityKey& key);
    bool isUploading(const ActivityKey& key) const { return _uploading.contains(key.activity); }

    // As it was last read; empty before that.
    const stage::Json& histogram(const ActivityKey& key) { return _histograms[key.activity]; }
    // Reads it anew; `done` is called when that has worked.
    void readHistogram(stage::Steps& owner, const ActivityKey& key, std::function<void()> done);

private:
    std::set<std::string> _uploading;
    std::map<std::string, stage::Json> _histograms;
};
