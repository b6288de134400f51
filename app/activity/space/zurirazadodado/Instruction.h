#pragma once

#include "app/activity/space/zurirazadodado/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "app/view/base/PlayScreen.h"
#include "stage/Stage.h"

namespace zurirazadodado
{

// One burger to try, however it turns out.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        constexpr float SCALE = 0.75f;
        constexpr int ON_PAPER = 1; // and below the board
        const float middle = stage::Stage::get().height() / 2;
        const auto kitchen = stage::make<stage::Node>();
        kitchen->setTouchable(false);
        PlayScreen{.background = "kitchen"}.addBackground(*kitchen, *content()->assets);
        kitchen->add<stage::Image>(texture("counter"))->setY(middle + SCALE * (middle - Game::WORKTOP));
        addAt(*kitchen, ON_PAPER);
        practice<Game>({.scale = SCALE, .captionY = 0});
    }
    void onLevelComplete(const stage::Event&) override { solve(); }
};

} // namespace zurirazadodado
