#pragma once

#include "stage/assets/Pixels.h"

#include <filesystem>
#include <optional>

namespace stage
{

// A picture among the files that come with the app. Nothing when it is missing or damaged.
std::optional<Pixels> readPackagedPicture(const std::filesystem::path& file);

} // namespace stage
