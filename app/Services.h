#pragma once

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/ChallengeService.h"
#include "app/controller/FirebaseController.h"
#include "app/controller/ScoreService.h"
#include "app/model/LMS.h"

// The app's single instances, which everybody reaches through their own `getInstance`. They are made when
// first asked for and go together when the app ends, before its stage, so that the next app gets new ones.
struct Services
{
    static Services& get();
    static void reset();

    ResourceManager resources;
    LMS learning;
    FirebaseController cloud;
    ScoreService scores;
    ChallengeService challenge;
    AppState state;
};
