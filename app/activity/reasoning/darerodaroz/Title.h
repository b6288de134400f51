/*
 * Builds the title picture, a strip of the mine a quarter of the stage high in which the robot and
 * five crystals stand in one row.
 */
#pragma once

#include "app/kit/Actor.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace darerodaroz
{

// The robot, and a row of crystals to fetch.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float STEP = 160, MARGIN = 12;
        const float floorY = stage::Stage::get().height() / 4;
        addBackground(floorY - 595);
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, floorY});
        // Six pictures have five steps between them, 800 units in all, so the first stands 400
        // left of the middle and the last 400 right of it.
        float x = (stage::Stage::WIDTH - 5 * STEP) / 2;
        const auto addToRow = [&](stage::Ref<stage::Image> image)
        {
            image->alignPivot(0.5f, 1);
            image->setPosition(x, floorY - MARGIN);
            image->setScale(1.3f);
            _screenshot->add(image);
            x += STEP;
        };
        addToRow(stage::make<Actor>(content()->assets, "robot_idle_"));
        const auto crystals = textures("crystal_");
        for (const int kind : {2, 0, 1, 2, 0})
            addToRow(stage::make<stage::Image>(crystals[kind]));
    }
};

} // namespace darerodaroz
