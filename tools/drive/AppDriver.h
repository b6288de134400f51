#pragma once

#include "app/Main.h"
#include "stage/data/Json.h"
#include "tools/drive/Driver.h"

// Controls the app for tools and tests, beyond what a finger can do.
class AppDriver
{
public:
    explicit AppDriver(Main& app) : _app(app) {}

    // Adds the commands that need the app.
    void addCommandsTo(Driver& driver);

    // Starts an activity by its number, as a tap on its tile would. Returns "" or an error message.
    std::string launch(int no);
    // open() and play() wait until the app has started, and throw an error that says why when they fail.
    void open(int no);                // opens an activity's title page
    void play(int no, int level = 1); // opens the game, and begins a run at that level
    // Touches things at random until the run is over, at most for `seconds`. Resumes a paused game.
    void playAtRandom(double seconds);
    // Shows the next scene of the how-to, even if the current one isn't solved. Returns false after the last.
    bool skipScene();
    // The running activity: {class, state, level, trial, score, time}; `class` is null when none runs.
    stage::Json state() const;
    // What the app saves: {learning, keys, calendar, badges}. `keys` holds the key-value store.
    stage::Json store() const;

    bool isAt(const char* state) const { return this->state()["state"] == state; }

private:
    Main& _app;
};
