/*
 * Sets up a page by storing its measures and source, without asking for pixels yet.
 */
#include "stage/assets/TexturePage.h"

namespace stage
{

TexturePage::TexturePage(int width, int height, Point whiteTexel, std::function<Pixels()> source)
    : _width(width), _height(height), _whiteTexel(whiteTexel), _source(std::move(source))
{
}

TexturePage::~TexturePage() = default;

} // namespace stage
