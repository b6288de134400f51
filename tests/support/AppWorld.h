#pragma once

#include "app/Main.h"
#include "app/Services.h"
#include "stage/Stage.h"
#include "tests/support/TemporaryFolder.h"

// Runs the app without a window. The storage folder is kept from start to start. The only assets are a small
// policy document and what a test adds with writeAsset().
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
    void writeAsset(const std::string& file, const std::string& content) const;
    // Writes the least that a game's asset folder must hold: a picture and the data document.
    void writeGameAssets(const std::string& folder) const;

    Main& app() { return *_app; }
    const stage::Storage& home() const { return _home; }
    Settings settings;

private:
    TemporaryFolder _folder;
    stage::Storage _home{_folder.path() / "home"};
    std::unique_ptr<stage::Stage> _stage;
    std::unique_ptr<Main> _app;
};
