#pragma once

#include "stage/Stage.h"
#include "tests/support/TemporaryFolder.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

// One of the games as players get it, at the first move of its first run. The tests run where the assets
// were built.
class PlayedGame
{
    TemporaryFolder _home;
    stage::Stage _stage{
        {.assets = "assets", .home = _home.path(), .waitsForBackground = true, .isSilent = true}};
    Main _app{Settings("settings.json")};

public:
    explicit PlayedGame(int no) { launch(no); }

    void launch(int no)
    {
        const auto isReady = [&] { return AppDriver(_app).launch(no).empty(); };
        if (!player.waitFor(isReady))
            throw std::runtime_error(AppDriver(_app).launch(no));
        player.until("Play");
        player.tap("Play");
        player.waitFor([&] { return isAt("play"); });
    }

    // See AppDriver::state().
    stage::Json operator[](const char* key) { return AppDriver(_app).state()[key]; }
    bool isAt(const char* state) { return (*this)["state"] == state; }

    Player player;
};
