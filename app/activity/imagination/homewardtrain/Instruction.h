#pragma once

#include "app/activity/imagination/homewardtrain/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace homewardtrain
{

// The first level, until a car has come home, whosever that is.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const auto game = practice<Game>({.captionY = 54, .playY = 96});
        scenes({{}, {.isPractice = true}, {.open = [&game = *game] { game.hold(); }}});
    }

    void onUpdateScore(const stage::Event&) override { solve(); }
};

} // namespace homewardtrain
