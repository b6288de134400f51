#pragma once

#include "app/activity/space/ruvudodariz/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "stage/Stage.h"

namespace ruvudodariz
{

// The first beach to look at, then to score on.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        practice<Game>();
        _captionY = 72;
        _playY = stage::Stage::get().height() / 4;
    }
};

} // namespace ruvudodariz
