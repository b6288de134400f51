#pragma once

#include "stage/assets/Pixels.h"

#include <filesystem>
#include <optional>

namespace stage
{

// Nothing when the file is missing or damaged.
std::optional<Pixels> readPng(const std::filesystem::path& path);
// False when the file can't be written.
bool writePng(const std::filesystem::path& path, const Pixels& pixels);

} // namespace stage
