#pragma once

#include "stage/assets/Pixels.h"

#include <filesystem>
#include <optional>
#include <string_view>

namespace stage
{

// From a file's content; nothing when it is damaged.
std::optional<Pixels> readPng(std::string_view file);
// False when the file can't be written.
bool writePng(const std::filesystem::path& path, const Pixels& pixels);

} // namespace stage
