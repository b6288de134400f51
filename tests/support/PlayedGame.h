#pragma once

#include "app/SceneManager.h"
#include "stage/Stage.h"
#include "tests/support/FailOnLog.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

// The complete app without a screen. It finds its assets in the build folder, where the tests run.
class PlayedApp
{
    FailOnLog _failOnLog;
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
    explicit PlayedGame(int gameNumber, int level = 1) { driver.play(gameNumber, level); }

    // A value of AppDriver::state(), such as "level" or "score".
    stage::Json operator[](const char* key) { return driver.state()[key]; }
    bool isAt(const char* state) { return driver.isAt(state); }
};
