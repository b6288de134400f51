/*
 * Builds the still picture for the title from the same grid and photo preparation that the game
 * uses. Its pieces and the bug are placed in the grid's own coordinates, and the whole group is
 * centred at the end.
 */
#pragma once

#include "app/activity/composition/trapthebug/Game.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace trapthebug
{

// A row of pieces, the ladybird in the gap between them, and a piece that would fit.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int ROW = 2, BUG_COL = 3;
        addBackground(0);
        const Grid& grid = Game::gridOf(1);
        // All pieces must share this one cut, since its random edges fit only each other.
        const JigsawCut cut(grid, stage::Stage::get().random());
        const auto picture = Game::pictureOf(texture("holiday_sunflowers"));
        const auto addPiece = [&](Cell cell)
        { return _screenshot->add<composition::JigsawPiece>(picture, cut, cell); };
        for (int col = 0; col < grid.cols; ++col)
            if (col != BUG_COL)
                addPiece({col, ROW});
        _screenshot->add<Actor>(content()->assets, "bug_idle_")->setPosition(grid.middleOf({BUG_COL, ROW}));
        // Made for the bug's cell and then moved aside, so its outline is that of the gap.
        const auto loosePiece = addPiece({BUG_COL, ROW});
        loosePiece->moveBy(560, 0);
        // Centre last, when the loose piece is in its final place.
        _screenshot->moveBy((stage::Stage::WIDTH - _screenshot->width()) / 2, 0);
    }
};

} // namespace trapthebug
