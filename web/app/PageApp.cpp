#include "app/PageApp.h"

#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"

#include <emscripten.h>

// See page/edition.js and page/assets.js.
EM_JS(void, tellPage, (bool isPlaying, bool isAtHome), { Module.tell(isPlaying, isAtHome); });
// See page/shell.js.
EM_JS(bool, takeLossOfScreen, (bool isInRun), { return Module.shell.takeLoss(isInRun); });

PageApp::PageApp()
{
    // Not before it has started, or home would come later.
    stage.steps().every(1,
                        [this]
                        {
                            const SceneManager& scenes = main.sceneManager();
                            if (main.hasStarted())
                                tellPage(scenes.activity(), scenes.isAtHome());
                        });
    stage.steps().always(
        [this](double)
        {
            BaseActivity* const activity = main.sceneManager().activity();
            const bool isInRun = activity && activity->progress()["state"] == "play";
            if (takeLossOfScreen(isInRun) && isInRun)
                activity->pause();
        });
}
