/*
 * Runs a scaled-down game as practice and counts it as solved at the first score event, which Game
 * raises when balls vanish.
 */
#pragma once

#include "app/activity/thinking/reduruzirav/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace reduruzirav
{

// The player drops balls until some vanish.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.background = "pitch", .scale = 0.75f, .captionY = 0});
    }
    void onUpdateScore(const stage::Event&) override { solve(); }
};

} // namespace reduruzirav
