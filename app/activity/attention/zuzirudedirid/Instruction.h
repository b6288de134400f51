#pragma once

#include "app/activity/attention/zuzirudedirid/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace zuzirudedirid
{

// Shows the road and the sign in the mirror. Then the player drives until the truck has hit five obstacles,
// rocks or road blocks.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.captionY = 0});
        scenes({{},
                {.open = [&game = *game] { game.showNextSign(); },
                 .close = [&game = *game] { game.hideSign(); }},
                {.isPractice = true, .open = [this] { _hitCount = 0; }},
                {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        if (++_hitCount == HITS_TO_SOLVE)
            solve();
    }

private:
    static constexpr int HITS_TO_SOLVE = 5;
    int _hitCount = 0;
};

} // namespace zuzirudedirid
