#pragma once

#include "stage/text/BitmapFont.h"
#include "stage/text/DeviceFonts.h"
#include "stage/text/GlyphSheets.h"
#include "stage/text/Typeface.h"

#include <array>
#include <filesystem>
#include <map>
#include <memory>
#include <set>
#include <string>

namespace stage
{

// All fonts of the stage: the app's typefaces, the device's for characters that those lack, and the bitmap
// fonts by name. Private to the stage's text.
class Fonts
{
public:
    // `folder`: where the files of the app's typefaces are.
    explicit Fonts(std::filesystem::path folder) : _folder(std::move(folder)) {}

    enum class Purpose
    {
        TEXT,
        TITLE
    };
    // Returns the app's typeface, or one of the device's if only that has the character.
    Typeface& typeface(Purpose purpose, char32_t character);

    // Keeps the first font of each name, since texts point to its glyphs.
    void add(const std::string& name, BitmapFont font) { _bitmapFonts.try_emplace(name, std::move(font)); }
    // Null for the default font, and for an unknown one, which is logged once.
    const BitmapFont* bitmapFont(const std::string& name);

    GlyphSheets& sheets() { return _sheets; }

private:
    Typeface& appTypeface(Purpose purpose);

    std::filesystem::path _folder;
    std::array<std::unique_ptr<Typeface>, 2> _typefaces; // by purpose, opened when first asked for
    DeviceFonts _deviceFonts;
    std::map<std::string, BitmapFont, std::less<>> _bitmapFonts;
    std::set<std::string> _missingFonts;
    GlyphSheets _sheets;
};

} // namespace stage
