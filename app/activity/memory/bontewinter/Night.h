/*
 * Covers the whole stage with a quad in four colours and centres the "night" picture over it.
 */
#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"

#include <algorithm>

namespace bontewinter
{

// The sky all over the screen, with its stars and northern lights.
class Night : public GameNode
{
public:
    explicit Night(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        constexpr float WIDTH = stage::Stage::WIDTH;
        const float height = stage::Stage::get().height();
        add<stage::Quad>(WIDTH, height)->setColors({0x0057DB, 0x0070ED, 0x0D0047, 0x002B8F});
        const auto lights = add<stage::Image>(texture("night"));
        lights->alignPivot();
        lights->setPosition(WIDTH / 2, height / 2);
        // The picture is enlarged if needed but never shrunk: 600 high on a stage of 900 it is
        // scaled by 1.5, on one of 500 it stays as it is.
        lights->setScale(std::max(1.f, height / lights->height()));
    }
};

} // namespace bontewinter
