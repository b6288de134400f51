#pragma once

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"
#include "stage/display/Quad.h"

// A board that a game writes for its how-to-play alone, if the game's own board would not do. It takes
// touches everywhere but in a strip along the upper and the lower edge. No game has one yet.
class BaseDemo : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    // Builds the pieces. An override calls this one first.
    virtual void initialize()
    {
        constexpr float BAR_HEIGHT = BaseDashBoard::BOARD_HEIGHT;
        add<stage::Quad>(stage::Stage::WIDTH, stage::Stage::get().height() - 2 * BAR_HEIGHT, stage::WHITE,
                         0.f);
        setY(BAR_HEIGHT);
    }
    void initViews() final { initialize(); }
};
