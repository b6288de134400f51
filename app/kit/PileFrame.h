#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/SlicedImage.h"

// The wood round a pile: a post at each side, a bar below.
class PileFrame : public GameNode
{
public:
    static constexpr float THICKNESS = 16;

    PileFrame(stage::Ref<GameContent> content, stage::Rect inside) : GameNode(std::move(content))
    {
        constexpr float END = 4; // of a post or a bar, which isn't stretched
        for (const float x : {inside.left() - THICKNESS, inside.right()})
            add<stage::SlicedImage>(texture("frame_texture"), stage::Insets{.top = END, .bottom = END},
                                    THICKNESS, inside.height)
                ->setPosition(x, inside.top());
        add<stage::SlicedImage>(texture("frame_texture2"), stage::Insets{.left = END, .right = END},
                                inside.width + 2 * THICKNESS, THICKNESS)
            ->setPosition(inside.left() - THICKNESS, inside.bottom());
    }
};
