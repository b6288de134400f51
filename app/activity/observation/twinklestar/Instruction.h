#pragma once

#include "app/activity/observation/twinklestar/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace twinklestar
{

// The sky is empty until the first caption speaks of the stars that come.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.scale = 0.75f});
        game->pause();
        scenes({{.open = [&game = *game] { game.resume(); }},
                {.isPractice = true},
                {.isPractice = true, .level = 3}});
    }
};

} // namespace twinklestar
