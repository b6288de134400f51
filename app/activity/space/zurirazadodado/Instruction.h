#pragma once

#include "app/activity/space/zurirazadodado/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "stage/Stage.h"

namespace zurirazadodado
{

// The player makes one burger. The practice is solved even if the burger fails.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float SCALE = 0.75f;
        constexpr int COUNTER_INDEX = 1; // in front of the background, behind the game
        const float middleY = stage::Stage::get().height() / 2;
        const auto counter = stage::make<stage::Image>(texture("counter"));
        counter->setTouchable(false);
        counter->setPosition((stage::Stage::WIDTH - counter->width()) / 2,
                             middleY + SCALE * (middleY - Game::WORKTOP_HEIGHT));
        addAt(*counter, COUNTER_INDEX);
        practice<Game>({.scale = SCALE, .captionY = 0});
    }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace zurirazadodado
