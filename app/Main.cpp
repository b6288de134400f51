/*
 * Ties the app's life to the stage. The constructor loads the player's data, then puts the scene
 * manager on the stage with the preloader in front of it. Going to the background and ending both
 * save the open run first and flush the stores after it, so that what the run changes is written
 * too.
 */
#include "app/Main.h"

#include "app/ResourceManager.h"
#include "app/SceneManager.h"
#include "app/Services.h"
#include "stage/Stage.h"

using stage::Stage;

Main::Main(Settings settings)
{
    Stage& stage = Stage::get();
    ResourceManager::getInstance().init(std::move(settings));
    stage.onBack([this] { _sceneManager->forceStop(); });
    stage.onActivate([this] { _sceneManager->wake(); });
    stage.onDeactivate(
        [this]
        {
            _sceneManager->saveActivity();
            saveAll();
        });

    _sceneManager = stage.root().add<SceneManager>();
    _preloader = stage.root().add<menu::Preloader>();
    showLoadingProgress();
}

Main::~Main()
{
    _sceneManager->saveActivity();
    _preloader->removeFromParent();
    _sceneManager->removeFromParent();
    _preloader = nullptr;
    _sceneManager = nullptr;
    saveAll();
    // Comes last, because saveAll() and the nodes above still use the singletons, and a later call
    // would make new ones.
    Services::reset();
}

void Main::saveAll()
{
    ResourceManager::getInstance().flush();
    LMS::getInstance().flush();
}

void Main::showLoadingProgress()
{
    auto progressUpdates =
        _preloader->everyTick([this](double) { _preloader->update(_sceneManager->assetRatio()); });
    _preloader->steps().when([] { return AppState::get().isInitialized; },
                             [this, progressUpdates]() mutable
                             {
                                 progressUpdates.cancel();
                                 _preloader->update(1);
                                 const auto removePreloader = [this] { _preloader->removeFromParent(); };
                                 // The removal after the fade is what makes hasStarted() true.
                                 _preloader->tween(0.4, {.alpha = 0, .delay = 1, .then = removePreloader});
                             });
}
