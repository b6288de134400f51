#pragma once

#include "app/activity/ActivityRegistry.h"

#include <string>
#include <string_view>

// What an activity is launched with: its data from the catalogue ("asset=RarozUziAssets&data=rarozuzi_data"),
// the screen it is launched from, and its folder and name. Folder and name follow from its class alone, since
// the data could be edited on the device.
GameData launchRecord(std::string_view qualifiedName, std::string_view data, const std::string& source);
