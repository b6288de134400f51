#pragma once

#include "app/activity/reasoning/vivazavuvezov/Planet.h"
#include "app/activity/reasoning/vivazavuvezov/SpaceShip.h"
#include "app/view/base/BaseGame.h"

#include <deque>

namespace vivazavuvezov
{

// A spaceship on a planet, and the next planets ahead; a tap anywhere launches the ship. One deal is a whole
// run. Each landing or comet hit raises UPDATE_SCORE, and LEVEL_COMPLETE once the ship is ready again.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;

private:
    stage::Ref<Planet> addPlanet(float x, std::vector<CometRing> rings);
    float startY() const;
    float angleToTarget(float startY) const;
    void launch();
    void land();
    void advancePlanets();
    void bounce(float distance, double time);
    void resetShip();

    stage::Ref<stage::Node> _space;
    std::deque<stage::Ref<Planet>> _planets; // the ship's planet, its target, and the one after that
    stage::Ref<SpaceShip> _ship;
    int _level = 1; // of the target planet
    bool _isReady = false;
};

} // namespace vivazavuvezov
