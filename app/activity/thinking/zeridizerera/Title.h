/*
 * Composes a still picture in the top quarter of the stage: background, rails, sign and train,
 * clipped at the ground line. The last three share a scaled node whose origin lies on that line,
 * so their negative y values reach upwards.
 */
#pragma once

#include "app/activity/thinking/zeridizerera/Sign.h"
#include "app/activity/thinking/zeridizerera/Train.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace zeridizerera
{

// The train waits at a sign.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        using namespace stage;
        constexpr float SCALE = 0.66f, CROP_TOP = 240; // cut off the background's top, so that the peaks show
        const float groundY = Stage::get().height() / 4;
        addBackground(-CROP_TOP);
        _scenery->setClip(Rect{0, 0, Stage::WIDTH, groundY});

        const auto track = _scenery->add<Node>();
        track->setScale(SCALE);
        track->setY(groundY);
        const auto railroad = texture("texture_railroad");
        const float height = railroad->height();
        // Scaled by 0.66, the strip runs from -0.66 to 1.98 stage widths.
        track->add<TiledImage>(railroad, 4 * Stage::WIDTH, height)
            ->setPosition(-Stage::WIDTH, -height); // beyond both edges of the screen
        const auto sign = track->add<Sign>(content());
        // The sign's top ends up 240 * 0.66 = 158.4 above the ground line, which is within the
        // clip on a stage 720 high, where the ground is at 180.
        sign->setPosition(180, -240);
        sign->write("STOP");
        const auto train = track->add<Train>(content());
        train->setPosition(360, -12);
        train->load({1, 2, 3});
        train->setTouchable(false);
    }
};

} // namespace zeridizerera
