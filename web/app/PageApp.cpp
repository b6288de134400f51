#include "app/PageApp.h"

#include "app/SceneManager.h"

#include <emscripten.h>

// See page/edition.js and page/assets.js.
EM_JS(void, keepEdition, (), { Module.keepEdition(); });
EM_JS(void, keepMoreGames, (), { Module.assets.keepMore(); });

PageApp::PageApp()
{
    const auto isAtHome = [this] { return main.hasStarted() && !main.sceneManager().activity(); };
    // Not before, or home would come later.
    stage.steps().when(isAtHome, [] { keepEdition(); });
    stage.steps().every(1,
                        [isAtHome]
                        {
                            if (isAtHome())
                                keepMoreGames();
                        });
}
