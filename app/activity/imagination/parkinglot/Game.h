#pragma once

#include "app/activity/imagination/parkinglot/Car.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace parkinglot
{

// A car park from above. The player drags the cars until the pink one gets out.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;

private:
    void layGround();
    void addCar(int carIndex);
    stage::Rect boundsOf(int carIndex) const;
    void park(int carIndex, Car& car);

    std::optional<Lot> _lot;
    stage::Ref<stage::Node> _ground;
};

} // namespace parkinglot
