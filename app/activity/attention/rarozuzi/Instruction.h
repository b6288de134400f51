#pragma once

#include "app/activity/attention/rarozuzi/Game.h"
#include "app/view/base/BaseInstruction.h"
#include "stage/Stage.h"

namespace rarozuzi
{

// The opening of the track, hop by hop: onto a pillar, over a gap, to the food.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        const float captionY = stage::Stage::get().height() / 4;
        // Keeps the Play key off the carrot.
        const auto game = practice<Game>({.captionY = captionY, .playKeyY = captionY + 60});
        const auto offer = [&game = *game](int tiles) { return [&game, tiles] { game.offerHop(tiles); }; };
        scenes({{},
                {.isPractice = true, .keepsBoard = true, .open = offer(1)},
                {.isPractice = true, .keepsBoard = true, .open = offer(2)},
                {.isPractice = true, .keepsBoard = true, .open = offer(2)},
                {.open = offer(0)}});
    }

    // Any hop solves the scene; after a bad one the bunny comes back by itself.
    void onUpdateScore(const stage::Event&) override { solve(); }
    void onLevelComplete(const stage::Event&) override {}
};

} // namespace rarozuzi
