#pragma once

#include "app/activity/composition/jigsaw/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/Filter.h"

namespace jigsaw
{

// A row of jigsaw pieces on the desk, the rightmost apart from the others.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const JigsawCut cut(Game::gridOf(1), stage::Stage::get().random());
        // `x` is relative to the middle of the stage.
        const struct
        {
            Cell cell;
            float x, turn;
        } pieces[] = {{{0, 1}, -900, -0.2f}, {{2, 1}, -620, -0.1f}, {{1, 1}, -340, 0},
                      {{0, 0}, -60, 0.06f},  {{2, 0}, 230, 0.16f},  {{1, 0}, 860, 0.12f}};
        for (const auto& [cell, x, turn] : pieces)
        {
            const auto piece =
                _screenshot->add<composition::JigsawPiece>(texture("holiday_balloons"), cut, cell);
            piece->alignPivot();
            piece->setPosition(stage::Stage::WIDTH / 2 + x, 0);
            piece->setRotation(turn);
            piece->setFilter(stage::Filter::shadow({.distance = 14, .blur = 10}));
        }
    }
};

} // namespace jigsaw
