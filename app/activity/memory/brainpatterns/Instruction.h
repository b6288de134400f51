#pragma once

#include "app/activity/memory/brainpatterns/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace brainpatterns
{

// A pattern to look at for as long as one likes, the same pattern to find, and one more to look at.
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
