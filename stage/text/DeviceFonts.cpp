#include "stage/text/DeviceFonts.h"

#include "stage/text/FontFile.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <string>
#include <utility>

namespace stage
{

namespace
{

// How far a file's name says that its letters would look strange among ours.
int strangeness(const std::filesystem::path& file)
{
    std::string name = file.filename().string();
    std::ranges::transform(name, name.begin(), [](unsigned char c) { return std::tolower(c); });
    int strangeness = name.find("bold") == std::string::npos;
    for (const char* word : {"serif", "mono", "italic", "oblique", "condensed", "light", "thin", "math"})
        strangeness += 2 * (name.find(word) != std::string::npos);
    return strangeness;
}

} // namespace

void DeviceFonts::list()
{
    namespace fs = std::filesystem;
    if (std::exchange(_isListed, true))
        return;
    std::vector<fs::path> folders = {"/usr/share/fonts",      "/usr/local/share/fonts", "/system/fonts",
                                     "/System/Library/Fonts", "/Library/Fonts",         "C:/Windows/Fonts"};
    if (const char* home = std::getenv("HOME"))
        folders.push_back(fs::path(home) / ".local/share/fonts");
    for (const fs::path& folder : folders)
    {
        std::error_code ignored;
        for (fs::recursive_directory_iterator
                 file(folder, fs::directory_options::skip_permission_denied, ignored),
             end;
             file != end; file.increment(ignored))
        {
            const std::string extension = file->path().extension().string();
            if (extension == ".ttf" || extension == ".otf" || extension == ".ttc")
                _files.push_back(file->path());
        }
    }
    std::ranges::sort(_files, {}, [](const fs::path& file) { return std::pair(strangeness(file), file); });
}

Typeface* DeviceFonts::find(char32_t letter)
{
    for (const auto& typeface : _typefaces)
        if (typeface->find(letter).index != 0)
            return typeface.get();
    list();
    while (_noOpened < _files.size())
    {
        auto typeface = FontFile::open(_files[_noOpened++]);
        if (!typeface)
            continue;
        _typefaces.push_back(std::move(typeface));
        if (_typefaces.back()->find(letter).index != 0)
            return _typefaces.back().get();
    }
    return nullptr;
}

std::filesystem::path DeviceFonts::file(const std::string& name)
{
    list();
    const auto found = std::ranges::find(
        _files, name, [](const std::filesystem::path& file) { return file.filename().string(); });
    return found == _files.end() ? std::filesystem::path() : *found;
}

} // namespace stage
