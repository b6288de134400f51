/*
 * Explains the game in three scenes, the middle one a practice that is solved by counting
 * landings.
 */
#pragma once

#include "app/activity/reasoning/vivazavuvezov/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace vivazavuvezov
{

// Three landings solve the practice, whatever is hit between them.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.playKeyY = 80});
        // Counting starts anew whenever the practice scene opens, so landings from an earlier
        // visit don't help.
        scenes({{}, {.isPractice = true, .open = [this] { _landingCount = 0; }}, {}});
    }

    void onLevelComplete(const stage::Event& event) override
    {
        constexpr int LANDINGS_TO_SOLVE = 3;
        // Adds 1 for a landing and 0 for a comet hit, so a hit doesn't undo earlier landings.
        _landingCount += event["result"] == BaseGame::SUCCESS;
        if (_landingCount == LANDINGS_TO_SOLVE)
            solve();
    }

private:
    int _landingCount = 0;
};

} // namespace vivazavuvezov
