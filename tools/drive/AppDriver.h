#pragma once

#include "app/Main.h"
#include "stage/data/Json.h"

// The app as a tool of the source tree sees and steers it, beyond what a finger can do.
class AppDriver
{
public:
    explicit AppDriver(Main& app) : _app(app) {}

    // Starts an activity by its number, as its tile would. Nothing when that worked, else a sentence why not.
    std::string launch(int no);
    // The running activity: {class, state, level, trial, score, time}; `class` is null when none runs.
    stage::Json state() const;
    // What the app keeps: {learning, keys, calendar, badges}.
    stage::Json store() const;

private:
    Main& _app;
};
