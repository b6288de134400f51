/*
 * Shows a trip as a car on the slanted grid. Each drive advances the trip first and then derives
 * picture and position from it alone, so the view keeps no state that could drift from the road.
 */
#include "app/activity/imagination/homewardtrain/Train.h"

using namespace stage;

namespace homewardtrain
{

Train::Train(Ref<GameContent> content, Color color, int homeIndex, const Road& road)
    : GameNode(std::move(content)), _homeIndex(homeIndex), _trip(road),
      _picture(add<Image>(texture("iso_car_forward_02")))
{
    constexpr Point GROUND_POINT = {48, 42}; // in the car's pictures, below its middle
    _picture->setPivot(GROUND_POINT.x, GROUND_POINT.y);
    _picture->setTint(color);
    showTrip();
}

bool Train::drive(float tiles)
{
    const bool isOnItsWay = _trip.advance(tiles);
    showTrip();
    return isOnItsWay;
}

void Train::showTrip()
{
    const Cell step = stepTo(_trip.direction());
    _picture->setTexture(texture(step.row == 0      ? "iso_car_forward_02"
                                     : step.row > 0 ? "iso_car_forward_13"
                                                    : "iso_car_backward_13"));
    const Point middle = LANE_GRID.middleOf(cell()), nextMiddle = LANE_GRID.middleOf(cell() + step);
    // Progress 0 is half a step before the tile's middle, 0.5 the middle itself, 1 half a step
    // beyond. A bend changes the direction near 0.5, where the offset is almost nothing, so the
    // car doesn't jump.
    setPosition(middle + (nextMiddle - middle) * (_trip.progress() - 0.5f));
}

} // namespace homewardtrain
