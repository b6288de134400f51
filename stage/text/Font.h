#pragma once

#include <string>

namespace stage
{

class Assets;

// Registers a font of painted glyphs under the name that TextStyle::font takes. Its document, NAME.font, and
// its pictures are among `assets`. The glyphs keep their own colours.
void registerFont(const std::string& name, const Assets& assets);

} // namespace stage
