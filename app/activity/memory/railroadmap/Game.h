#pragma once

#include "app/activity/memory/railroadmap/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace railroadmap
{

// Shows where the rocks lie, hides them, and lets the player lay a rail round them.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void init(int level) override;
    void clearGame() override { removeChildren(); }

private:
    void onDrawn(PairLines::Change change);

    stage::Ref<PlayGround> _field;
};

} // namespace railroadmap
