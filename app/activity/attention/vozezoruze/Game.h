#pragma once

#include "app/activity/attention/vozezoruze/Cannon.h"
#include "app/activity/attention/vozezoruze/FuelCell.h"
#include "app/activity/attention/vozezoruze/SpaceShip.h"
#include "app/view/base/BaseGame.h"

namespace vozezoruze
{

// A row of ships that sinks towards a cannon. The player shoots fuel at the ship whose number and the
// cannon's add up to the target. The game reports right and wrong shots, and the end of the level: all ships
// have flown off, or the row has come too low.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override
    {
        _isShooting = false;
        _rod->hide();
    }

private:
    void shootAt(stage::Point target);
    void advance(float seconds);
    void sink(float distance);
    void moveRod(float seconds);
    void hit(stage::Ref<SpaceShip> ship);
    void showNextNumber();
    void closeRanks();

    stage::Ref<FuelCell> _fuelCell;
    stage::Ref<Cannon> _cannon;
    std::vector<int> _numbers; // that the cannon will show, the next one last

    stage::Ref<stage::Node> _shipLayer;      // all ships, also those that fly off
    std::vector<stage::Ref<SpaceShip>> _row; // the ships left to hit, from left to right

    stage::Ref<stage::Node> _rod; // the fuel that was shot last; hidden after a hit
    stage::Point _rodVelocity;
    bool _isShooting = false; // from the shot until the rod has hit a ship or left the stage
};

} // namespace vozezoruze
