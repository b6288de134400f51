#pragma once

#include "stage/text/Typeface.h"

#include <filesystem>
#include <memory>
#include <set>
#include <string>
#include <vector>

namespace stage
{

// The fonts that the device itself has, for letters that ours lack: Korean names, rare signs. Nothing is
// opened before the first such letter. Private to the stage's text.
class DeviceFonts
{
public:
    // Null when no font of the device has the letter.
    Typeface* find(char32_t letter);
    // The file of that name, or an empty path.
    static std::filesystem::path file(const std::string& name);

private:
    std::vector<std::unique_ptr<Typeface>> _typefaces; // those that had a letter
    std::set<char32_t> _asked;                         // letters that none of them had
};

} // namespace stage
