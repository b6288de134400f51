#pragma once

#include "app/activity/observation/wordsearch/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace wordsearch
{

// The practice is solved when two lines have been drawn, right or wrong.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.scale = 0.85f, .captionY = 0});
        scenes({{}, {.isPractice = true, .open = [this] { _lines = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        constexpr int LINES_TO_SOLVE = 2;
        if (++_lines == LINES_TO_SOLVE)
            solve();
    }

private:
    int _lines = 0;
};

} // namespace wordsearch
