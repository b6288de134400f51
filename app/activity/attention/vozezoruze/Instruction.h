/*
 * Sets up three scenes, the middle one for practice, and solves the practice once enough right
 * shots are counted.
 */
#pragma once

#include "app/activity/attention/vozezoruze/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace vozezoruze
{

// Shows the ships, then lets the player fill five of them.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.captionY = 0});
        // Opening the practice again starts the count afresh.
        scenes({{}, {.isPractice = true, .open = [this] { _filledCount = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event& event) override
    {
        constexpr int SHIPS_TO_FILL = 5;
        // Wrong shots leave the count as it is.
        if (event["result"] == Game::SUCCESS && ++_filledCount == SHIPS_TO_FILL)
            solve();
    }

private:
    int _filledCount = 0;
};

} // namespace vozezoruze
