#pragma once

#include "app/Main.h"
#include "stage/data/Json.h"
#include "tools/drive/Driver.h"

// Controls the app for tools and tests, beyond what a finger can do.
class AppDriver
{
public:
    explicit AppDriver(Main& app) : _app(app) {}

    // Adds the commands that need an app.
    void teach(Driver& driver);

    // Starts an activity by its number, as its tile would. Returns a sentence when that fails, else "".
    std::string launch(int no);
    // open() and play() wait until the app has started, and throw a sentence when something fails.
    void open(int no);                // opens an activity's title
    void play(int no, int level = 1); // opens the game, and begins a run at that level
    // Touches things at random until the run is over, at most for `seconds`. Resumes a paused game.
    void playAtRandom(double seconds);
    // Shows the next scene of the how-to, even if this one isn't solved. Returns false if there is none.
    bool skipScene();
    // The running activity: {class, state, level, trial, score, time}; `class` is null when none runs.
    stage::Json state() const;
    // What the app saves: {learning, keys, calendar, badges}.
    stage::Json store() const;

    bool isAt(const char* state) const { return this->state()["state"] == state; }

private:
    Main& _app;
};
