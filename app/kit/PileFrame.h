#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

// The wood round a pile: two posts, and a bar below that also fills the side margins if it reaches them.
class PileFrame : public GameNode
{
public:
    static constexpr float THICKNESS = 16;

    PileFrame(stage::Ref<GameContent> content, stage::Rect inside) : GameNode(std::move(content))
    {
        constexpr float END_LENGTH = 4; // at each end of a post or the bar: this part isn't stretched
        const float left = inside.left() - THICKNESS, right = inside.right() + THICKNESS;
        const float barLeft = left > 0 ? left : -stage::Stage::OUT_OF_SIGHT;
        const float barRight =
            right < stage::Stage::WIDTH ? right : stage::Stage::WIDTH + stage::Stage::OUT_OF_SIGHT;
        for (const float x : {inside.left() - THICKNESS, inside.right()})
            add<stage::SlicedImage>(texture("frame_texture"),
                                    stage::Insets{.top = END_LENGTH, .bottom = END_LENGTH}, THICKNESS,
                                    inside.height)
                ->setPosition(x, inside.top());
        add<stage::SlicedImage>(texture("frame_texture2"),
                                stage::Insets{.left = END_LENGTH, .right = END_LENGTH}, barRight - barLeft,
                                THICKNESS)
            ->setPosition(barLeft, inside.bottom());
    }
};
