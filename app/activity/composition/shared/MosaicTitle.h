#pragma once

#include "app/kit/PieceGrid.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

#include <cmath>

namespace composition
{

// A title for games with many pieces: they fill the upper half of the screen.
class MosaicTitle : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    // Call fill() in initScreenShot(). `makePiece(kind)` returns a piece, to be put at `offset` in its tile.
    template <class MakePiece>
    void fill(float tileSize, stage::Point offset, int kindCount, const MakePiece& makePiece)
    {
        const float height = stage::Stage::get().height() / 2;
        const Grid grid{{static_cast<int>(std::ceil(stage::Stage::WIDTH / tileSize)),
                         static_cast<int>(std::ceil(height / tileSize))},
                        tileSize};
        const auto kinds = shuffledKinds(grid.size(), kindCount, stage::Stage::get().random());
        for (int index = 0; index < grid.size(); ++index)
        {
            const stage::Rect tile = grid.boxOf(grid.cellOf(index));
            _scenery->add(makePiece(kinds[index]))->setPosition(stage::Point{tile.x, tile.y} + offset);
        }
        _scenery->setClip(stage::Rect{0, 0, stage::Stage::WIDTH, height});
    }
    // Uses `pictures` as the pieces, each in the middle of its tile.
    void fill(float tileSize, const std::vector<stage::Ref<stage::Texture>>& pictures)
    {
        fill(tileSize, {tileSize / 2, tileSize / 2}, static_cast<int>(pictures.size()),
             [&pictures](int kind)
             {
                 const auto piece = stage::make<stage::Image>(pictures[kind]);
                 piece->alignPivot();
                 return piece;
             });
    }
};

} // namespace composition
