#pragma once

#include "stage/display/Image.h"

// A tick or a cross that stays on the piece it judges as long as the piece exists. Positioned by its centre.
//     piece->add<LastingMark>(texture("icon_wrong"))->setPosition(40, 40);
class LastingMark : public stage::Image
{
public:
    explicit LastingMark(stage::Ref<stage::Texture> mark) : Image(std::move(mark))
    {
        setTouchable(false);
        alignPivot();
        setScale(0.4f);
        tween(0.2, {.scale = 0.8f});
    }
};
