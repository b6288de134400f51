#pragma once

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/ChallengeService.h"
#include "app/controller/FirebaseController.h"
#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"

// The app's singletons, each reached through the `getInstance` or `get` of its class. They are made together
// at the first call and destroyed when the app ends, before its stage, so that the next Main gets new ones.
struct Services
{
    static Services& get();
    static void reset();

    ResourceManager resources;
    LMS learningStore;
    FirebaseController cloud;
    ScoreService scores;
    ChallengeService challenge;
    AppState state;
};
