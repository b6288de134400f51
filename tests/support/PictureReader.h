#pragma once

#include "stage/assets/Texture.h"
#include "stage/assets/TexturePage.h"

#include <map>

class PictureReader
{
public:
    // The pixel at `place`, which is in the picture's units; 0 outside the picture.
    std::uint32_t pixelAt(const stage::Texture& picture, stage::Point place)
    {
        if (!stage::Rect{0, 0, picture.width(), picture.height()}.contains(place))
            return 0;
        auto& page = _pages[&picture.page()];
        if (page.width() == 0)
            page = picture.page().pixels();
        const stage::Rect part = picture.pixelsInPage();
        return page.get(static_cast<int>(part.x + place.x * part.width / picture.width()),
                        static_cast<int>(part.y + place.y * part.height / picture.height()));
    }

private:
    std::map<const stage::TexturePage*, stage::Pixels> _pages;
};
