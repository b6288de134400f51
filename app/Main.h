#pragma once

#include "app/Settings.h"
#include "app/view/menu/Preloader.h"
#include "stage/base/Ref.h"

class SceneManager;

// The app itself, on a stage that somebody has opened: its stores are brought up to date, the start-up screen
// covers the loading, and then the scene manager has the stage. Destroy it before the stage.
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
    // Saves what isn't on the disk yet, failed saves included.
    static void keepAll();
    void followLoading();

    stage::Ref<SceneManager> _sceneManager;
    stage::Ref<menu::Preloader> _preloader;
};
