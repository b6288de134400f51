#pragma once

#include "app/activity/space/shared/Rock.h"

namespace space
{

// Three ledges for a title's picture, each two columns wide. The outer two go on into the side margins.
class Ledges : public Rock
{
public:
    Ledges(stage::Ref<GameContent> content, int middleLedgeCol)
        : Rock(std::move(content), cliffWith(middleLedgeCol))
    {
        setX(-MARGIN_COLS * Cliff::TILE_SIZE);
    }

private:
    static constexpr int STAGE_COLS = static_cast<int>(stage::Stage::WIDTH / Cliff::TILE_SIZE);
    static constexpr int MARGIN_COLS = static_cast<int>(stage::Stage::OUT_OF_SIGHT / Cliff::TILE_SIZE);

    static Cliff cliffWith(int middleLedgeCol)
    {
        Cliff cliff(STAGE_COLS + 2 * MARGIN_COLS, 3);
        for (int col = -MARGIN_COLS; col < STAGE_COLS + MARGIN_COLS; ++col)
            if (col < 2 || col == middleLedgeCol || col == middleLedgeCol + 1 || col >= STAGE_COLS - 2)
                cliff.addRock({col + MARGIN_COLS, 1});
        return cliff;
    }
};

} // namespace space
