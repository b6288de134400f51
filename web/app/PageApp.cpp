#include "app/PageApp.h"

#include "app/SceneManager.h"

#include <emscripten.h>

// See page/assets.js.
EM_JS(void, keepMoreGames, (), { Module.assets.keepMore(); });

PageApp::PageApp()
{
    const auto isAtHome = [this] { return main.hasStarted() && !main.sceneManager().activity(); };
    stage.steps().every(1,
                        [isAtHome]
                        {
                            if (isAtHome())
                                keepMoreGames();
                        });
}
