#pragma once

#include "app/activity/space/dovuviriziz/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace dovuviriziz
{

// Five layers open the way on. A miss begins the cake anew, and those before it still count.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.background = "full_bg", .captionY = 0});
        scenes({{}, {.isPractice = true, .open = [this] { _noLandings = 0; }}, {}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        constexpr int ENOUGH = 5;
        if (++_noLandings == ENOUGH)
            solve();
    }
    void onLevelComplete(const stage::Event& event) override
    {
        if (event["result"] == Game::FAIL)
            retry();
    }

private:
    int _noLandings = 0;
};

} // namespace dovuviriziz
