#pragma once

#include <string>

namespace stage
{

class Assets;

// Makes a font of painted letters known to every text (TextStyle::font). Its document and its letters'
// pictures are among `assets`, the document as `item`. The letters keep their own colours.
void registerFont(const std::string& name, const Assets& assets, const std::string& item);

} // namespace stage
