#pragma once

#include "app/activity/imagination/parkinglot/Lot.h"
#include "app/view/base/GameNode.h"

namespace parkinglot
{

// A car from above. Positioned by its centre.
class Car : public GameNode
{
public:
    static constexpr float CELL_SIZE = 96;

    Car(stage::Ref<GameContent> content, const Lot::Car& car, int carIndex); // 0 is the player's car

    void setPlace(const Lot::Car& car) { setPosition(middleOf(car)); }
    static stage::Point middleOf(const Lot::Car& car);
};

} // namespace parkinglot
