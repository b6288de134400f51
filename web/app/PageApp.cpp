#include "app/PageApp.h"

#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"

#include <emscripten.h>

// Tells page/main.js what the app shows.
EM_JS(void, tellPage, (bool isPlaying, bool isAtHome), { Module.reportScene(isPlaying, isAtHome); });
// Lets page/shell.js pause the run.
using PauseRun = bool (*)(PageApp*);
EM_JS(void, offerPause, (PauseRun pause, PageApp* app), {
    const pauseApp = getWasmTableEntry(pause);
    Module.shell.pauseRun = function()
    {
        return pauseApp(app);
    };
});

PageApp::PageApp()
{
    // Tells the page only once the app has started, since the page then begins to cache games. Any sooner,
    // that would delay the home screen.
    stage.steps().every(1,
                        [this]
                        {
                            const SceneManager& scenes = main.sceneManager();
                            if (main.hasStarted())
                                tellPage(scenes.activity(), scenes.isAtHome());
                        });
    offerPause(
        [](PageApp* app)
        {
            BaseActivity* const activity = app->main.sceneManager().activity();
            const bool isInRun = activity && activity->progress()["state"] == "play";
            if (isInRun)
                activity->pause();
            return isInRun;
        },
        this);
}
