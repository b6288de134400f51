/*
 * Builds a font of painted glyphs from its document and adds it to the stage's fonts; without the
 * document, nothing is added.
 */
#include "stage/text/Font.h"

#include "stage/Stage.h"
#include "stage/assets/Assets.h"
#include "stage/text/Fonts.h"

namespace stage
{

void registerFont(const std::string& name, const Assets& assets)
{
    const Xml document = assets.xml(name + ".font");
    if (document)
        Stage::get().fonts().add(
            name,
            BitmapFont(document, [&assets](const std::string& picture) { return assets.texture(picture); }));
}

} // namespace stage
