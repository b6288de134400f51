#pragma once

#include "app/model/ActivityKey.h"
#include "app/model/Numbers.h"

#include <optional>

// What a finished run achieved. The activity makes it, and hands it on to the learning store, the result page
// and whoever launched the activity.
struct RunResult
{
    ActivityKey key;
    int score = 0;
    int fullScore = 0;
    // The run's place among the player's best scores, from 0; nothing when it isn't one of them.
    std::optional<int> place = {};

    // In percent of the full score.
    int normalScore() const { return static_cast<int>(roundHalfUp(percentOf(score, fullScore))); }
};
