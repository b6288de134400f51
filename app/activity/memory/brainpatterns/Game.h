#pragma once

#include "app/activity/memory/brainpatterns/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace brainpatterns
{

// Deals a grid, shows its pattern for a moment and lets the player find it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Drops the grid in and turns its pattern up. Each level begins with this.
    void showPattern();

protected:
    void prepare(int level) override;
    void init(int level) override;

private:
    void addFireflies();
    void onChosen(bool isRight);

    stage::Ref<PlayGround> _tiles;
    float _restingY = 0;
};

} // namespace brainpatterns
