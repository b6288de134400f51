#pragma once

#include "app/activity/imagination/doubledelivery/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

namespace doubledelivery
{

// The first level, until the riders have done what the cards say, wherever that leads.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr int ON_PAPER = 1;
        constexpr float ABOVE_STREETS = 12;
        const auto cloth = stage::make<stage::TiledImage>(texture("green_weave2"), stage::Stage::WIDTH,
                                                          stage::Stage::get().height());
        addAt(*cloth, ON_PAPER);
        practice<Game>({.scale = 0.93f, .captionY = 54, .playY = ABOVE_STREETS});
    }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace doubledelivery
