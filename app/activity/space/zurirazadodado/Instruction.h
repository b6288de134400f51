#pragma once

#include "app/activity/space/zurirazadodado/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace zurirazadodado
{

// One burger to try, however it turns out.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float SCALE = 0.75f;
        constexpr int ON_PAPER = 1; // and below the board
        const float middle = stage::Stage::get().height() / 2;
        addAt(*stage::make<Kitchen>(content(), middle + SCALE * (middle - Kitchen::WORKTOP)), ON_PAPER);
        practice<Game>({.scale = SCALE, .captionY = 0});
    }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace zurirazadodado
