#pragma once

#include "stage/assets/Pixels.h"

#include <filesystem>
#include <optional>
#include <string_view>

namespace stage
{

// Decodes the content of a WebP or PNG file. Returns nothing when it is damaged.
std::optional<Pixels> readPicture(std::string_view content);
// Returns false when the file can't be written.
bool writePng(const std::filesystem::path& path, const Pixels& pixels);

} // namespace stage
