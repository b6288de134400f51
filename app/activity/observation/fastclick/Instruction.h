/*
 * Explains the game with a practice board between two plain scenes, and counts the picks reported
 * by that board.
 */
#pragma once

#include "app/activity/observation/fastclick/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace fastclick
{

// Flowers to look at, and ten of them to pick.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.scale = 0.75f});
        scenes({{}, {.isPractice = true, .open = [this] { _noPicked = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        constexpr int ENOUGH = 10;
        // Testing for equality calls `solve()` at the tenth pick and not again at the eleventh.
        if (++_noPicked == ENOUGH)
            solve();
    }

private:
    int _noPicked = 0;
};

} // namespace fastclick
