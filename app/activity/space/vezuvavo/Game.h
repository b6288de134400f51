#pragma once

#include "app/activity/space/vezuvavo/Garden.h"
#include "app/activity/space/vezuvavo/PlayGround.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/BaseGame.h"

namespace vezuvavo
{

// A board with one of the gardens of a level.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override
    {
        removeChildren();
        BaseDashBoard::fitBelow(*add<PlayGround>(content(), gardenOf(document().level(level))));
    }
};

} // namespace vezuvavo
