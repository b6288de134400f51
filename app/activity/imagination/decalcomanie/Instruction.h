#pragma once

#include "app/activity/imagination/decalcomanie/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace decalcomanie
{

// A picture to look at, then to copy without a fault.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>({.level = 2, .scale = 0.75f, .startsAfter = 1, .playKeyY = 96});
    }

    void onLevelComplete(const stage::Event& event) override
    {
        const bool isPerfect = event["score"] == 100;
        play(isPerfect ? SoundManager::SUCCESS : SoundManager::FAIL);
        isPerfect ? solve() : retry();
    }
};

} // namespace decalcomanie
