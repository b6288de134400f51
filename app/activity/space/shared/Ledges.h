#pragma once

#include "app/activity/space/shared/Rock.h"

namespace space
{

// Ledges for a title's picture, two columns wide each. The outer ones also fill the side margins.
class Ledges : public Rock
{
public:
    Ledges(stage::Ref<GameContent> content, int middleCol) : Rock(std::move(content), cliffWith(middleCol))
    {
        setX(-COLS_BESIDE * Cliff::TILE_SIZE);
    }

private:
    static constexpr int COLS = static_cast<int>(stage::Stage::WIDTH / Cliff::TILE_SIZE);
    static constexpr int COLS_BESIDE = static_cast<int>(stage::Stage::OUT_OF_SIGHT / Cliff::TILE_SIZE);

    static Cliff cliffWith(int middleCol)
    {
        Cliff cliff(COLS + 2 * COLS_BESIDE, 3);
        for (int col = -COLS_BESIDE; col < COLS + COLS_BESIDE; ++col)
            if (col < 2 || col == middleCol || col == middleCol + 1 || col >= COLS - 2)
                cliff.addRock({col + COLS_BESIDE, 1});
        return cliff;
    }
};

} // namespace space
