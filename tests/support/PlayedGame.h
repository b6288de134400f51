#pragma once

#include "app/SceneManager.h"
#include "stage/Stage.h"
#include "tests/support/SilentLog.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

// The app as players get it, without a screen. The tests run where the assets were built.
class PlayedApp
{
    SilentLog _silence;
    TemporaryFolder _home;
    stage::Stage _stage;
    Main _app{Settings("settings.json")};

public:
    explicit PlayedApp(std::uint64_t seed = 1)
        : _stage({.seed = seed,
                  .assets = "assets",
                  .home = _home.path(),
                  .waitsForBackground = true,
                  .isSilent = true})
    {
    }

    BaseActivity* activity() { return _app.sceneManager().activity(); }
    AppDriver driver{_app};
    Player player;
};

// One of the games, at the first move of its first run.
class PlayedGame : public PlayedApp
{
public:
    explicit PlayedGame(int no, int level = 1) { driver.play(no, level); }

    // See AppDriver::state().
    stage::Json operator[](const char* key) { return driver.state()[key]; }
    bool isAt(const char* state) { return driver.isAt(state); }
};
