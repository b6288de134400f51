#pragma once

#include "app/activity/memory/brainpatterns/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace brainpatterns
{

// The player looks at a pattern without a time limit, then has to find it, and then sees another pattern.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>();
        const auto showNewPattern = [&game = *game]
        {
            game.deal(1);
            game.showPattern();
        };
        scenes({{.open = showNewPattern}, {.isPractice = true}, {.open = showNewPattern}});
    }
};

} // namespace brainpatterns
