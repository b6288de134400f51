#pragma once

#include "stage/time/Steps.h"

#include <filesystem>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace stage
{

// The files that the app comes with. Read them only with these functions: a phone keeps them in the app's
// package, not in folders.

// The file's whole content; nothing when it can't be read.
std::optional<std::string> readPackaged(const std::filesystem::path& file);
// The files directly in a folder, sorted by name; nothing when there is no such folder.
std::optional<std::vector<std::filesystem::path>> packagedFiles(const std::filesystem::path& folder);

// Fetches the file, over a network if needed, and then calls `then`: at once, or later as a step of `owner`.
void fetchPackaged(Steps& owner, const std::filesystem::path& file, std::function<void()> then);
// Call it when a fetched file is damaged: the next fetchPackaged() fetches the file again.
void forgetPackaged(const std::filesystem::path& file);

} // namespace stage
