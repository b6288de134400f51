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
        constexpr int OVER_BACKGROUND = 1; // the child index; behind the board
        addAt(*Game::makeMoonlight(*this), OVER_BACKGROUND);
        const auto game = practice<Game>({.scale = 0.85f});
        std::vector<Scene> lookAndFindScenes;
        for (const int level : {1, 3, 6})
        {
            const auto look = [&game = *game, level]
            {
                game.deal(level);
                game.reveal();
            };
            lookAndFindScenes.push_back({.open = look});
            lookAndFindScenes.push_back({.isPractice = true, .level = level});
        }
        scenes(std::move(lookAndFindScenes));
    }
};

} // namespace dozaderidura
