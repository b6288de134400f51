#pragma once

#include "app/activity/imagination/doubledelivery/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace doubledelivery
{

// The player practises on the first level, and may go on after any attempt, even a failed one.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float PLAY_KEY_Y = 12; // from the screen's top; keeps the key off the streets
        practice<Game>({.scale = 0.93f, .captionY = 54, .playKeyY = PLAY_KEY_Y});
    }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace doubledelivery
