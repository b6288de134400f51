/*
 * Builds the title's still picture from the scaled-down banks and the player's boat.
 */
#pragma once

#include "app/activity/attention/vizazirizuv/Banks.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace vizazirizuv
{

// The boat below the upper bank.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float SCALE = 0.7f;
        const float height = stage::Stage::get().height(),
                    bankHeight = texture("soil_texture")->height() * SCALE;
        // The size is divided by SCALE, so that after scaling the banks measure the stage's full
        // width and height again.
        _scenery->add<Banks>(content(), stage::Stage::WIDTH / SCALE, height / SCALE)->setScale(SCALE);
        const auto boat = _scenery->add<stage::Image>(texture("hero_boat"));
        boat->alignPivot();
        // Halfway between the bank's height and a quarter of the stage's.
        boat->setPosition(stage::Stage::WIDTH / 2, (bankHeight + height / 4) / 2);
    }
};

} // namespace vizazirizuv
