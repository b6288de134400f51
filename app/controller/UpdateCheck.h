#pragma once

#include "stage/data/Json.h"
#include "stage/time/Steps.h"

#include <functional>

// Asks whether a newer edition of the app has been published.
namespace UpdateCheck
{

// `found` gets what is new in it, a list of records. It isn't called when there is none or nobody answers.
void start(stage::Steps& owner, std::function<void(const stage::Json& newGames)> found);

} // namespace UpdateCheck
