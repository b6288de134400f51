#pragma once

#include "app/activity/space/rovuzevozavu/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace rovuzevozavu
{

// One fox to try it on. Trapped or away, the player has seen how it goes.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override { practice<Game>({.background = "bg", .captionY = 60, .playY = 20}); }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace rovuzevozavu
