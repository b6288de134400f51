#pragma once

#include "stage/data/Json.h"

// The signed-in account, in a file that only its owner can read, since it holds the account's tokens.
namespace ProfileManager
{

void saveProfile(const stage::Json& profile);
// Returns an empty record when there is no profile.
stage::Json loadProfile();
bool isLoggedIn();
// Deletes the saved account. The next start signs up a new one.
void signOut();

} // namespace ProfileManager
