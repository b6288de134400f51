/*
 * Reads single pixels of pictures that share texture pages. The pixels of a page are fetched at
 * the first reading and kept by the page's address, so later changes to a page are not seen and a
 * page must outlive its reader.
 */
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
        auto& pagePixels = _pixelsByPage[&picture.page()];
        // A width of 0 marks an entry that the lookup has just created.
        if (pagePixels.width() == 0)
            pagePixels = picture.page().pixels();
        // With an area that starts at x 10 and is 50 pixels wide, for a picture 100 units wide,
        // place 20 is read at 10 + 20 * 50 / 100 = 20.
        const stage::Rect areaInPage = picture.pixelsInPage();
        return pagePixels.get(
            static_cast<int>(areaInPage.x + place.x * areaInPage.width / picture.width()),
            static_cast<int>(areaInPage.y + place.y * areaInPage.height / picture.height()));
    }

private:
    std::map<const stage::TexturePage*, stage::Pixels> _pixelsByPage;
};
