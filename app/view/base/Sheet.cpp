#include "app/view/base/Sheet.h"

#include "stage/display/SlicedImage.h"

using namespace stage;

Sheet::Sheet(const Assets& pictures, float width, float height, Fill fill) : _size{width, height}
{
    constexpr float CORNER = 14, ROOM = 12, INSET = 44; // of the light and shadow pictures
    const auto lay = [&](const char* picture)
    {
        const auto image = add<SlicedImage>(pictures.texture(picture), Insets::all(INSET), width + 2 * ROOM,
                                            height + 2 * ROOM);
        image->setPosition(-ROOM, -ROOM);
        return image;
    };
    lay("sheet_shadow");
    add<Shape>()->rect({0, 0, width, height}, fill, Radii::all(CORNER));
    lay("sheet_light")->setAlpha(0.5f);
}
