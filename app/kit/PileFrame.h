#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

// The wooden frame of a pile: a post on each side, and a bar below. Where the bar reaches the edge of the
// stage, it also fills the side margin.
class PileFrame : public GameNode
{
public:
    static constexpr float THICKNESS = 16;

    PileFrame(stage::Ref<GameContent> content, stage::Rect innerBox) : GameNode(std::move(content))
    {
        constexpr float END_LENGTH = 4; // the part at each end of a post or bar that isn't stretched
        const float left = innerBox.left() - THICKNESS, right = innerBox.right() + THICKNESS;
        const float barLeft = left > 0 ? left : -stage::Stage::OUT_OF_SIGHT;
        const float barRight =
            right < stage::Stage::WIDTH ? right : stage::Stage::WIDTH + stage::Stage::OUT_OF_SIGHT;
        for (const float x : {innerBox.left() - THICKNESS, innerBox.right()})
            add<stage::SlicedImage>(texture("frame_texture"),
                                    stage::Insets{.top = END_LENGTH, .bottom = END_LENGTH}, THICKNESS,
                                    innerBox.height)
                ->setPosition(x, innerBox.top());
        add<stage::SlicedImage>(texture("frame_texture2"),
                                stage::Insets{.left = END_LENGTH, .right = END_LENGTH}, barRight - barLeft,
                                THICKNESS)
            ->setPosition(barLeft, innerBox.bottom());
    }
};
