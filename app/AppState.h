#pragma once

#include "stage/assets/Assets.h"
#include "stage/data/Xml.h"
#include "stage/net/NetworkMonitor.h"

#include <functional>
#include <memory>

// What the whole app shares: pictures and sounds, the policy document, whether the network is there, and what
// the game-over screen offers.
struct AppState
{
    static AppState& get();

    stage::Ref<stage::Assets> assets; // the folders "main" and "sound"
    // The folder "screenshots", which is loaded after the home screen.
    stage::Ref<stage::Assets> gamePictures = stage::make<stage::Assets>();
    stage::Xml policy; // games, curriculum, and the player's calendar and medals
    std::unique_ptr<stage::NetworkMonitor> networkMonitor;
    bool isInitialized = false;
    bool isFitTestMode = false;      // the game-over screen shows only its graph and Next
    bool isTodayWorkoutMode = false; // the game-over screen has Next in place of Home and Replay
    int noActivityComplete = 0;      // completed runs since the app started

    bool isNetworkAvailable() const { return networkMonitor && networkMonitor->isAvailable(); }
    // Calls `load` now or as soon as the network is there, and each time it comes back, until `owner` goes.
    void whenOnline(stage::Steps& owner, std::function<void()> load) const
    {
        const bool wasAvailable = isNetworkAvailable();
        if (wasAvailable)
            load();
        const auto hasChanged = [this, wasAvailable] { return isNetworkAvailable() != wasAvailable; };
        owner.when(hasChanged, [this, &owner, load = std::move(load)] { whenOnline(owner, load); });
    }
};
