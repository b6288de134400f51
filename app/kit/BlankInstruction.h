#pragma once

#include "app/view/base/BaseInstruction.h"

// The how-to-play of a prototype: an empty page. The captions of its data document wait for a game to
// explain.
class BlankInstruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initController() override { scenes({}); }
};
