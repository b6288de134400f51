#pragma once

#include "app/activity/reasoning/vivazavuvezov/Planet.h"
#include "app/activity/reasoning/vivazavuvezov/SpaceShip.h"
#include "app/view/base/BaseGame.h"

#include <deque>

namespace vivazavuvezov
{

// A rocket on a planet, and the next planets ahead; a tap anywhere launches the rocket. One deal is a whole
// run. Each landing or comet hit raises UPDATE_SCORE, and LEVEL_COMPLETE when the rocket is ready again.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    stage::Ref<Planet> addPlanet(float x, std::vector<Ring> rings);
    float startY() const;
    float angleToTarget(float startY) const;
    void launch();
    void land();
    void moveOn();
    void bounce(float distance, double time);
    void bringShip();

    stage::Ref<stage::Node> _space;
    std::deque<stage::Ref<Planet>> _planets; // the rocket's planet, its target, and the one after that
    stage::Ref<SpaceShip> _ship;
    int _level = 1; // of the target
    bool _isReady = false;
};

} // namespace vivazavuvezov
