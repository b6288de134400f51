/*
 * Counts the bridges reported by the practice game and solves the scene at the third. A fall, or
 * opening the practice scene, starts the count again.
 */
#pragma once

#include "app/activity/space/rizuzaviridezo/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace rizuzaviridezo
{

// Three bridges in a row that lead to a roof solve the practice.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.captionY = 0});
        scenes({{}, {.isPractice = true, .open = [this] { _crossingCount = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        constexpr int CROSSINGS_TO_SOLVE = 3;
        // Compares for equality, so a fourth crossing without a fall doesn't solve the scene
        // again.
        if (++_crossingCount == CROSSINGS_TO_SOLVE)
            solve();
    }
    void onLevelComplete(const stage::Event&) override
    {
        _crossingCount = 0;
        retry();
    }

private:
    int _crossingCount = 0;
};

} // namespace rizuzaviridezo
