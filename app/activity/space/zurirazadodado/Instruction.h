#pragma once

#include "app/activity/space/zurirazadodado/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace zurirazadodado
{

// One burger to try, however it turns out.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override { practice<Game>({.scale = 0.75f, .captionY = 0}); }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace zurirazadodado
