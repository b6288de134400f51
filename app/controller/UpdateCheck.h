#pragma once

#include "stage/data/Json.h"
#include "stage/time/Steps.h"

#include <functional>

// Asks whether a newer edition of the app has been published.
namespace UpdateCheck
{

// `found` gets the games of a newer edition, see menu::UpdatePopup. It isn't called when there is none.
void start(stage::Steps& owner, std::function<void(const stage::Json& newGames)> found);

} // namespace UpdateCheck
