/*
 * Draws the title picture from the game's own spyglass, with a condor in its middle and the night
 * picture behind, all placed within the top quarter of the stage.
 */
#pragma once

#include "app/activity/space/dozaderidura/Spyglass.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dozaderidura
{

// The spyglass has found the condor above the dark valley.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        using namespace stage;
        constexpr float CROP_TOP = 196; // of the landscape, to show the peaks
        const float bottom = Stage::get().height() / 4;
        const auto night = _scenery->add<Image>(texture("night"));
        night->setPosition((Stage::WIDTH - night->width()) / 2, -CROP_TOP);

        const Point middle = {Stage::WIDTH / 2, bottom / 2};
        // The night picture is moved up by CROP_TOP, so a point on the stage lies that much lower
        // in the picture. Adding it makes the lens continue the scenery around it.
        const auto spyglass = _scenery->add<Spyglass>(content(), middle + Point{0, CROP_TOP});
        spyglass->setPosition(middle);
        // Leaves 12 units above and below the lens.
        spyglass->setRadius(bottom / 2 - 12);
        const auto condor = _scenery->add<Image>(texture("icon_condor"));
        condor->alignPivot();
        condor->setScale(1.3f);
        condor->setPosition(middle);
    }
};

} // namespace dozaderidura
