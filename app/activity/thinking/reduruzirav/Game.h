#pragma once

#include "app/activity/thinking/reduruzirav/Balance.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace reduruzirav
{

// The player drops one ball after the other into a rack on a fulcrum. Reports how many balls vanish with each
// step, and a failure when the rack tips over or is full.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override { addBall(); }

private:
    void emptyRack();
    void addBall();
    void drop(int col);
    double vanish(const std::vector<Cell>& vanishingCells, double time);
    void tiltRack(double time);
    float tiltAngle() const;

    Rack _rack;
    Ring<int> _candidates; // the kinds of the next balls
    int _ball = 0;         // the kind of the ball that waits above the rack
    bool _isMoving = false;
    float _failRotation = 0;
    stage::Ref<Balance> _balance;
};

} // namespace reduruzirav
