#pragma once

#include "app/activity/space/dozaderidura/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace dozaderidura
{

// The condor, then a symbol with it, then a dummy: each to look at first, as long as one likes, then to find.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr int ON_GROUND = 1; // the child index: over the background, behind the board
        addAt(*Game::makeMoonlight(*this), ON_GROUND);
        const auto game = practice<Game>({.scale = 0.85f});
        std::vector<Scene> looksAndFinds;
        for (const int level : {1, 3, 6})
        {
            const auto look = [&game = *game, level]
            {
                game.deal(level);
                game.reveal();
            };
            looksAndFinds.push_back({.open = look});
            looksAndFinds.push_back({.isPractice = true, .level = level});
        }
        scenes(std::move(looksAndFinds));
    }
};

} // namespace dozaderidura
