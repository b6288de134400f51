#include "stage/assets/TexturePage.h"

namespace stage
{

TexturePage::TexturePage(int width, int height, Point white, std::function<Pixels()> source)
    : _width(width), _height(height), _white(white), _source(std::move(source))
{
}

TexturePage::~TexturePage() = default;

} // namespace stage
