#pragma once

#include "app/Settings.h"
#include "app/view/menu/Preloader.h"
#include "stage/base/Ref.h"

class SceneManager;

// The app itself, on an open stage: it brings its stores up to date, shows the start-up screen while it
// loads, and then leaves the stage to the scene manager. Destroy it before the stage.
class Main
{
public:
    explicit Main(Settings settings);
    ~Main();
    Main(const Main&) = delete;
    Main& operator=(const Main&) = delete;

    SceneManager& sceneManager() { return *_sceneManager; }
    // Returns whether the start-up screen has gone.
    bool hasStarted() const { return !_preloader->isOnStage(); }

private:
    // Saves what isn't on the disk yet, also after a failed save.
    static void keepAll();
    void followLoading();

    stage::Ref<SceneManager> _sceneManager;
    stage::Ref<menu::Preloader> _preloader;
};
