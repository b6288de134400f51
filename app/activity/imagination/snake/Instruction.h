/*
 * Counts the apples eaten in the practice scene and, at the third, stops the snake and solves the
 * scene.
 */
#pragma once

#include "app/activity/imagination/snake/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace snake
{

// Three apples to eat, in as many lives as it takes.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        _game = practice<Game>({.scale = 0.7f});
        // Only opening the scene resets the count, so apples eaten before a death still count.
        scenes({{}, {.isPractice = true, .open = [this] { _noEaten = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        constexpr int NO_APPLES = 3;
        if (++_noEaten < NO_APPLES)
            return;
        _game->stop();
        solve();
    }

private:
    stage::Ref<Game> _game;
    int _noEaten = 0;
};

} // namespace snake
