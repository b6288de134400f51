/*
 * Stages a small looping scene in which a dragon steps towards the king and back, while the king
 * leans and straightens up.
 */
#pragma once

#include "app/activity/composition/puzzleball/Block.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/TiledImage.h"

namespace puzzleball
{

// The king, and a dragon that would like to eat him.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float QUAY_HEIGHT = 40, LEAN_ANGLE = stage::PI / 6, STEP_LENGTH = 128;
        const auto quay = texture("wood_plate");
        // The quay's upper edge lies 40 above the figures' feet, so they stand on it rather than
        // at its rim.
        _scenery->add<stage::TiledImage>(quay, stage::Stage::WIDTH, quay->height())
            ->setY(stage::Stage::get().height() / 4 - QUAY_HEIGHT);
        const auto king = addFigure("icon_king", 256), dragon = addFigure("icon_dragon", 960);
        // The dragon's two steps of 128 cancel out and the king ends upright, so the scene repeats
        // without drifting.
        _screenshot->timeline()
            .move(*king, 2, {.rotation = -LEAN_ANGLE})
            .with(*dragon, 2, {.dx = -STEP_LENGTH})
            .move(*king, 2, {.rotation = 0, .ease = stage::Ease::QUAD_IN})
            .with(*dragon, 2, {.dx = STEP_LENGTH, .delay = 1})
            .repeat();
    }

private:
    stage::Ref<stage::Image> addFigure(const char* name, float x)
    {
        const auto figure = _screenshot->add<stage::Image>(texture(name));
        // Pivots at the feet, so that the king leans without leaving the ground.
        figure->alignPivot(0.5f, 1);
        figure->setPosition(x, stage::Stage::get().height() / 4);
        return figure;
    }
};

} // namespace puzzleball
