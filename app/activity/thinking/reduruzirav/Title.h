/*
 * Draws the picture for the title: a bar resting on its fulcrum, with balls on top. Everything is
 * measured from a ground line a quarter of the way down the stage.
 */
#pragma once

#include "app/activity/thinking/reduruzirav/Balance.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/SlicedImage.h"

namespace reduruzirav
{

// Four balls on the balance.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(groundY - 580);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, groundY});

        const auto fulcrum = _screenshot->add<stage::Image>(texture("fulcrum"));
        fulcrum->alignPivot(0.5f, 1);
        fulcrum->setPosition(stage::Stage::WIDTH / 2, groundY);
        // The bar's upper left corner: the fulcrum stands on the ground and the bar lies on its
        // tip, so both heights come off groundY.
        const float barY = groundY - fulcrum->height() - Balance::THICKNESS;
        const float barX = (stage::Stage::WIDTH - Balance::WIDTH) / 2;
        _screenshot
            ->add<stage::SlicedImage>(texture("frame_texture2"), stage::Insets{.left = 14, .right = 14},
                                      Balance::WIDTH, Balance::THICKNESS)
            ->setPosition(barX, barY);
        // Each pair is a column on the bar and an index into the ball pictures, so {5, 3} sets
        // picture 3 at barX + 56 + 5 * COLUMN_STEP.
        for (const auto& [col, kind] : {std::pair{0, 0}, {1, 1}, {4, 4}, {5, 3}})
        {
            const auto ball = _screenshot->add<stage::Image>(textures("ball_")[kind]);
            ball->alignPivot(0.5f, 1);
            ball->setPosition(barX + 56 + col * Balance::COLUMN_STEP, barY);
        }
    }
};

} // namespace reduruzirav
