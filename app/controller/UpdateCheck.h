#pragma once

#include "stage/data/Json.h"
#include "stage/time/Steps.h"

#include <functional>

// Asks whether a newer edition of the app has been published.
namespace UpdateCheck
{

// If there is a newer edition, calls `onNewEdition` with the games that it adds: a list of
// {name: description}.
void start(stage::Steps& owner, std::function<void(const stage::Json& newGames)> onNewEdition);

} // namespace UpdateCheck
