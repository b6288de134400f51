#pragma once

#include "app/activity/space/dozaderidura/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace dozaderidura
{

// Scenes in pairs, one to look at and one to practise: the condor alone, with a symbol, and with a symbol
// and a dummy.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr int NIGHT_INDEX = 1; // over the background, behind the board
        addAt(*Game::makeNight(*this), NIGHT_INDEX);
        const auto game = practice<Game>({.scale = 0.85f});
        std::vector<Scene> lookAndFindScenes;
        for (const int level : {1, 3, 6})
        {
            const auto showFigures = [&game = *game, level]
            {
                game.deal(level);
                game.revealFigures();
            };
            lookAndFindScenes.push_back({.open = showFigures});
            lookAndFindScenes.push_back({.isPractice = true, .level = level});
        }
        scenes(std::move(lookAndFindScenes));
    }
};

} // namespace dozaderidura
