#include "stage/data/PackagedFile.h"

#include "stage/data/PageFiles.h"

#include <cstdlib>
#include <emscripten.h>
#include <memory>
#include <sstream>

namespace fs = std::filesystem;

namespace stage
{

namespace
{

// Fetches the file in the background, unless the page has it already.
EM_JS(void, fetchAsset, (const char* path), { Module.assets.fetch(UTF8ToString(path)); });
EM_JS(void, forgetAsset, (const char* path), { Module.assets.forget(UTF8ToString(path)); });
// Returns false while the file is being fetched.
EM_JS(bool, isSettled, (const char* path), { return Module.assets.isSettled(UTF8ToString(path)); });
// Returns the paths of the folder's files, one per line, as a text that the caller frees.
EM_JS(char*, listAssets, (const char* folder),
      { return stringToNewUTF8(Module.assets.list(UTF8ToString(folder)).join("\n")); });

} // namespace

std::optional<std::string> readPackaged(const fs::path& file)
{
    return page::read(page::Source::ASSETS, file);
}

std::optional<std::vector<fs::path>> packagedFiles(const fs::path& folder)
{
    const std::unique_ptr<char, decltype(&std::free)> list{listAssets(folder.c_str()), &std::free};
    std::istringstream lines(list.get());
    std::vector<fs::path> files;
    for (std::string line; std::getline(lines, line);)
        files.emplace_back(line);
    return files.empty() ? std::nullopt : std::optional(files);
}

void fetchPackaged(Steps& owner, const fs::path& file, std::function<void()> then)
{
    fetchAsset(file.c_str());
    owner.when([file] { return isSettled(file.c_str()); }, std::move(then));
}

void forgetPackaged(const fs::path& file)
{
    forgetAsset(file.c_str());
}

} // namespace stage
