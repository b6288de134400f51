/*
 * Builds a still picture of a game from the same sheet and stones as the real board. Stones are
 * given relative to a middle crossing, so the whole position moves with it.
 */
#pragma once

#include "app/activity/thinking/dodadodido/PlayGround.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dodadodido
{

// A row of four with a gap, on a part of the sheet.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        using thinking::Side;
        const auto field = _scenery->add<PlayGround>(content(), GridSize{38, 6});
        const Grid& crossings = field->crossings();
        // The sheet has 37 by 5 crossings, so this is (18, 3). The stones take up rows 2 to 4, and
        // 4 is the last row.
        const Cell middle = {crossings.cols / 2, crossings.rows / 2 + 1};
        field->setPosition((stage::Stage::WIDTH - field->width()) / 2,
                           stage::Stage::get().height() / 4 - field->height());
        const auto put = [&](int col, int row, Side side)
        {
            field->add(PlayGround::makeStone(*this, side))
                ->setPosition(crossings.middleOf(middle + Cell{col, row}) + PlayGround::GRID_CORNER);
        };
        // Column 0 stays free as the gap.
        for (const int col : {-2, -1, 1, 2})
            put(col, 0, Side::PLAYER);
        put(-3, 0, Side::COMPUTER);
        put(-2, -1, Side::COMPUTER);
        put(-4, 1, Side::COMPUTER);
        put(3, 0, Side::COMPUTER);
    }
};

} // namespace dodadodido
