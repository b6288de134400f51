#pragma once

#include "app/activity/reasoning/dizarezuzerivava/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace dizarezuzerivava
{

// A level whose bombs hang still. Five of them are enough.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float ABOVE_CALCULATOR = 10;
        practice<Game>({.background = "town", .playY = ABOVE_CALCULATOR});
        scenes({{}, {.isPractice = true, .open = [this] { _noHits = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event& event) override
    {
        constexpr int ENOUGH = 5;
        _noHits += event["result"] == Game::SUCCESS;
        if (_noHits == ENOUGH)
            solve();
    }

private:
    int _noHits = 0;
};

} // namespace dizarezuzerivava
