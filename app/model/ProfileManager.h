#pragma once

#include "stage/data/Json.h"

// The signed-in account in its file. It holds the account's tokens, so nobody but its user can read it.
namespace ProfileManager
{

void saveProfile(const stage::Json& profile);
// Empty when there is none.
stage::Json loadProfile();
bool isLoggedIn();
// The next start signs up a new account.
void signOut();

} // namespace ProfileManager
