/*
 * Reads packaged files straight from the file system, so that fetching has nothing to do but go
 * on.
 */
#include "stage/data/PackagedFile.h"

#include "stage/data/TextFile.h"

#include <algorithm>

namespace fs = std::filesystem;

namespace stage
{

std::optional<std::string> readPackaged(const fs::path& file)
{
    return readTextFile(file);
}

std::optional<std::vector<fs::path>> packagedFiles(const fs::path& folder)
{
    std::error_code error;
    std::vector<fs::path> files;
    for (const auto& entry : fs::directory_iterator(folder, error))
        if (entry.is_regular_file(error))
            files.push_back(entry.path());
    if (error)
        return {};
    // Directory iteration has no set order.
    std::ranges::sort(files);
    return files;
}

void fetchPackaged(Steps&, const fs::path&, std::function<void()> then)
{
    // Runs before fetchPackaged() returns, so the caller must be ready for it by then.
    then();
}

void forgetPackaged(const fs::path&) {}

} // namespace stage
