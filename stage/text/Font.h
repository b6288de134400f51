#pragma once

#include <string>

namespace stage
{

class Assets;

// Makes a font of painted letters known to every text, by its name (TextStyle::font). Its document,
// NAME.font, and its letters are among `assets`. They keep their own colours.
void registerFont(const std::string& name, const Assets& assets);

} // namespace stage
