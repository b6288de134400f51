#pragma once

#include "stage/text/Typeface.h"

#include <filesystem>
#include <memory>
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
    std::filesystem::path file(const std::string& name);

private:
    void list();

    bool _isListed = false;
    std::vector<std::filesystem::path> _files;         // the plainest sans-serif first
    std::vector<std::unique_ptr<Typeface>> _typefaces; // of the first `_noOpened` files
    std::size_t _noOpened = 0;
};

} // namespace stage
