#pragma once

#include "app/activity/observation/twinklestar/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace twinklestar
{

// The stars come in with the first caption; until then the sky is empty.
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
