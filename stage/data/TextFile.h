#pragma once

#include <filesystem>
#include <optional>
#include <string>

namespace stage
{

// A file's whole content; nothing when it can't be read.
std::optional<std::string> readTextFile(const std::filesystem::path& path);

} // namespace stage
