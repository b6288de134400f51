#pragma once

#include "app/Settings.h"
#include "app/view/menu/Preloader.h"
#include "stage/base/Ref.h"

class SceneManager;

// The app itself, which needs a Stage for as long as it lives. It loads the player's data, shows the start-up
// screen meanwhile, and then leaves the stage to the scene manager.
class Main
{
public:
    explicit Main(Settings settings);
    ~Main();
    Main(const Main&) = delete;
    Main& operator=(const Main&) = delete;

    SceneManager& sceneManager() { return *_sceneManager; }
    bool hasStarted() const { return !_preloader->isOnStage(); }

private:
    // Saves all changes that aren't saved yet, including those that an earlier save failed to write.
    static void saveAll();
    void showLoadingProgress();

    stage::Ref<SceneManager> _sceneManager;
    stage::Ref<menu::Preloader> _preloader;
};
