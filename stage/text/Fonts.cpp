/*
 * Picks the font for each character. typeface() tries the app's typeface for the purpose and then
 * the device's fonts, while bitmapFont() looks up painted fonts by name. The app's typefaces are
 * opened on first use and kept.
 */
#include "stage/text/Fonts.h"

#include "stage/base/Log.h"
#include "stage/data/PackagedFile.h"
#include "stage/text/FontFile.h"
#include "stage/text/Text.h"

#include <stdexcept>

namespace stage
{

Typeface& Fonts::appTypeface(Purpose purpose)
{
    struct TypefaceFile
    {
        const char* file;
        float thickening;
    };
    // In the order of Purpose, whose value indexes both this table and _typefaces.
    static constexpr TypefaceFile TYPEFACE_FILES[] = {{"Lato-Bold.ttf", 0}, {"Quicksand-Bold.ttf", 0.028f}};

    std::unique_ptr<Typeface>& typeface = _typefaces[static_cast<int>(purpose)];
    if (typeface)
        return *typeface;
    const auto [file, thickening] = TYPEFACE_FILES[static_cast<int>(purpose)];
    // The packaged file comes first, then a device font with the same file name.
    typeface = FontFile::read(readPackaged(_folder / file).value_or(""), thickening);
    if (!typeface)
        typeface = FontFile::open(DeviceFonts::file(file), thickening);
    if (!typeface)
        throw std::runtime_error(std::string("The typeface ") + file + " is missing in " + _folder.string()
                                 + ".");
    return *typeface;
}

Typeface& Fonts::typeface(Purpose purpose, char32_t character)
{
    Typeface& preferred = appTypeface(purpose);
    if (preferred.find(character).index != 0)
        return preferred;
    Typeface* const deviceTypeface = _deviceFonts.find(character);
    // If no font has the character, the preferred typeface stands in with its glyph 0.
    return deviceTypeface ? *deviceTypeface : preferred;
}

const BitmapFont* Fonts::bitmapFont(const std::string& name)
{
    // This name is settled before the lookup, so a bitmap font added under it is never used.
    if (name == TextStyle().font)
        return nullptr;
    if (const auto found = _bitmapFonts.find(name); found != _bitmapFonts.end())
        return &found->second;
    if (_missingFonts.insert(name).second)
        logLine("There is no font \"" + name + "\"; its texts are set in the usual letters.");
    return nullptr;
}

} // namespace stage
