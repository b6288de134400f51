#pragma once

#include "app/activity/memory/brainpatterns/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace brainpatterns
{

// A pattern to look at for as long as one likes, then to find, and off to play.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>();
        scenes({{.open = [&game = *game] { game.showPattern(); }}, {.isPractice = true}, {}});
    }
};

} // namespace brainpatterns
