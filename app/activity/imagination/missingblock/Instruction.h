#pragma once

#include "app/activity/imagination/missingblock/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace missingblock
{

// The photo, then what is missing in it, and then the clock.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.background = "wall", .scale = 0.75f});
        scenes({{}, {.level = 1, .open = [&game = *game] { game.cover(); }}, {.isPractice = true}, {}});
    }
};

} // namespace missingblock
