/*
 * Holds all the app's singletons in one object, made at the first request; each accessor returns a
 * member of it. References obtained before reset() dangle after it, and the next call makes a
 * fresh set with empty state.
 */
#include "app/Services.h"

#include <memory>

namespace
{

std::unique_ptr<Services> services;

} // namespace

Services& Services::get()
{
    if (!services)
        services = std::make_unique<Services>();
    return *services;
}

void Services::reset()
{
    services.reset();
}

AppState& AppState::get()
{
    return Services::get().state;
}

ResourceManager& ResourceManager::getInstance()
{
    return Services::get().resources;
}

LMS& LMS::getInstance()
{
    return Services::get().learningStore;
}

FirebaseController& FirebaseController::getInstance()
{
    return Services::get().cloud;
}

ScoreService& ScoreService::getInstance()
{
    return Services::get().scores;
}

ChallengeService& ChallengeService::getInstance()
{
    return Services::get().challenge;
}
