#include "stage/text/DeviceFonts.h"

#include "stage/text/FontFile.h"

#include <cstdio>
#include <fontconfig/fontconfig.h>

namespace stage
{

namespace
{

struct Font
{
    std::filesystem::path file;
    int faceIndex = 0; // which typeface, if the file holds several
};

// Returns the installed font that matches `query` best. Even that may lack the requested name or character.
Font closestFont(const std::string& query)
{
    // Our own configuration, freed at the end: the default one isn't, which the sanitizers call a leak.
    static const std::unique_ptr<FcConfig, void (*)(FcConfig*)> CONFIG{FcInitLoadConfigAndFonts(),
                                                                       FcConfigDestroy};
    using Pattern = std::unique_ptr<FcPattern, void (*)(FcPattern*)>;
    const Pattern pattern{FcNameParse(reinterpret_cast<const FcChar8*>(query.c_str())), FcPatternDestroy};
    FcConfigSubstitute(CONFIG.get(), pattern.get(), FcMatchPattern);
    FcDefaultSubstitute(pattern.get());
    FcResult result{};
    const Pattern match{FcFontMatch(CONFIG.get(), pattern.get(), &result), FcPatternDestroy};
    if (!match)
        return {}; // the device has no fonts at all
    Font font;
    FcChar8* file = nullptr;
    if (FcPatternGetString(match.get(), FC_FILE, 0, &file) == FcResultMatch)
        font.file = reinterpret_cast<const char*>(file);
    FcPatternGetInteger(match.get(), FC_INDEX, 0, &font.faceIndex);
    return font;
}

} // namespace

Typeface* DeviceFonts::find(char32_t character)
{
    for (const auto& typeface : _typefaces)
        if (typeface->find(character).index != 0)
            return typeface.get();
    if (!_searchedCharacters.insert(character).second)
        return nullptr;
    // Without "und" (no language), fonts for the player's language would come first, however odd they look.
    char query[80];
    std::snprintf(query, sizeof query, "sans:bold:scalable=True:color=False:lang=und:charset=%x",
                  static_cast<unsigned>(character));
    const auto [file, faceIndex] = closestFont(query);
    auto typeface = FontFile::open(file, 0, faceIndex);
    if (!typeface || typeface->find(character).index == 0)
        return nullptr;
    return _typefaces.emplace_back(std::move(typeface)).get();
}

std::filesystem::path DeviceFonts::file(const std::string& name)
{
    const auto file = closestFont(":postscriptname=" + std::filesystem::path(name).stem().string()).file;
    return file.filename() == name ? file : std::filesystem::path();
}

} // namespace stage
