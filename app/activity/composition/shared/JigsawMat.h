#pragma once

#include "app/view/base/Sheet.h"
#include "stage/display/Quad.h"

namespace composition
{

// The mat on which a jigsaw is laid: as large as the picture, with a white border around it. The coordinates
// of the mat are those of the picture.
class JigsawMat : public stage::Node
{
public:
    JigsawMat(float width, float height, stage::Color color)
    {
        constexpr float BORDER = 15;
        add<Sheet>(width + 2 * BORDER, height + 2 * BORDER,
                   stage::Fill{.color = stage::LIGHT, .toColor = 0xE9E0C8})
            ->setPosition(-BORDER, -BORDER);
        add<stage::Quad>(width, height, color)->setCornerAlphas({0.95f, 0.8f, 0.8f, 0.7f});
    }
};

} // namespace composition
