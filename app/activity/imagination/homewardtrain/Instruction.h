#pragma once

#include "app/activity/imagination/homewardtrain/Game.h"
#include "app/view/base/BaseInstruction.h"

namespace homewardtrain
{

// The player practises on the first level. As soon as a car has come to any home, the player may go on.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override
    {
        _game = practice<Game>({.captionY = 0, .playKeyY = 86});
        scenes({{}, {.isPractice = true}, {.open = [this] { _game->stopCars(); }}});
    }

    void onUpdateScore(const stage::Event&) override
    {
        solve();
        _game->start(); // reopens the board, which solve() has closed: more cars are coming
    }

private:
    stage::Ref<Game> _game;
};

} // namespace homewardtrain
