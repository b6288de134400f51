#pragma once

#include "stage/assets/Pixels.h"

#include <filesystem>
#include <optional>

namespace stage
{

// Reads a picture that comes with the app. Returns nothing when it is missing or damaged.
std::optional<Pixels> readPackagedPicture(const std::filesystem::path& file);

} // namespace stage
