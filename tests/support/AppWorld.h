#pragma once

#include "app/Main.h"
#include "app/Services.h"
#include "stage/Stage.h"
#include "tests/support/TemporaryFolder.h"

// Runs the app without a window. Its storage folder outlives each start, and its assets are only a small
// policy document and what a test packages.
class AppWorld
{
public:
    AppWorld();
    ~AppWorld();

    // Ends the running app, if any, and starts it again with `today` as the date.
    void start(stage::Date today = {2021, 3, 5});
    void stop();
    void passTime(double seconds) const;
    // Writes one of the files that the app comes with, such as "main/policy.xml".
    void package(const std::string& file, const std::string& content) const;
    // Writes the least that a game's asset folder must hold: a picture and the data document.
    void packageGame(const std::string& folder) const;

    Main& app() { return *_app; }
    const stage::Storage& home() const { return _home; }
    Settings settings;

private:
    TemporaryFolder _folder;
    stage::Storage _home{_folder.path() / "home"};
    std::unique_ptr<stage::Stage> _stage;
    std::unique_ptr<Main> _app;
};
