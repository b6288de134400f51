#pragma once

#include "app/activity/ActivityRegistry.h"

#include <string>
#include <string_view>

// What an activity is launched with: its data from the catalogue ("asset=RarozUziAssets&data=rarozuzi_data"),
// who asked, and its folder and name. These two follow from its class, and from nothing that could be edited
// on the device.
GameData launchRecord(std::string_view qualifiedName, std::string_view data, const std::string& source);
