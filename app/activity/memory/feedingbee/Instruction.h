#pragma once

#include "app/activity/memory/feedingbee/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace feedingbee
{

// The player feeds one bee, then the other bees, and then sees a garden with more bees.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.captionY = 0});
        const auto dealAgainIfDecided = [this, &game = *game]
        {
            if (game.isDecided())
                retry();
        };
        scenes({{.isPractice = true},
                {},
                {.isPractice = true, .keepsBoard = true, .open = dealAgainIfDecided},
                {.level = 2}});
    }

    void onUpdateScore(const stage::Event& event) override
    {
        if (scene() == 1 && event["result"] == Game::SUCCESS)
            solve();
    }
};

} // namespace feedingbee
