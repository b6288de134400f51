#include "app/PageApp.h"

#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"

#include <emscripten.h>

// See page/edition.js and page/assets.js.
EM_JS(void, keepEdition, (), { Module.keepEdition(); });
EM_JS(void, keepMoreGames, (), { Module.assets.keepMore(); });
// See page/shell.js.
EM_JS(bool, hasLostScreen, (), { return Module.shell.takeLoss(); });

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
    stage.steps().always(
        [this](double)
        {
            BaseActivity* const activity = main.sceneManager().activity();
            if (hasLostScreen() && activity && activity->progress()["state"] == "play")
                activity->pause();
        });
}
