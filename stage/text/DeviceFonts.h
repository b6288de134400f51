#pragma once

#include "stage/text/Typeface.h"

#include <filesystem>
#include <memory>
#include <set>
#include <string>
#include <vector>

namespace stage
{

// The device's own fonts, for characters that the app's fonts lack: Korean names, rare symbols. Each is
// opened when it is first needed. Private to the stage's text.
class DeviceFonts
{
public:
    // Null when no font with the character is found.
    Typeface* find(char32_t character);
    // The device's font file of that name, or an empty path.
    static std::filesystem::path file(const std::string& name);

private:
    std::vector<std::unique_ptr<Typeface>> _typefaces; // opened so far
    std::set<char32_t> _searchedCharacters;
};

} // namespace stage
