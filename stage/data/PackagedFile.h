#pragma once

#include "stage/time/Steps.h"

#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace stage
{

// The files that the app comes with. Read them only by these functions: a phone keeps them in the app's
// package, not in folders.

// The file's whole content; nothing when it can't be read.
std::optional<std::string> readPackaged(const std::filesystem::path& file);
// The files directly in a folder, sorted by name; nothing when there is no such folder.
std::optional<std::vector<std::filesystem::path>> packagedFiles(const std::filesystem::path& folder);

// Fetches the file, which may have to come over a network, then calls `then`, at once or as a step of
// `owner`.
void fetchPackaged(Steps& owner, const std::filesystem::path& file, std::function<void()> then);
// Makes the next fetchPackaged() fetch the file again, since it may have come damaged.
void forgetPackaged(const std::filesystem::path& file);

} // namespace stage
