#pragma once

#include "app/activity/imagination/homewardtrain/Road.h"
#include "app/kit/SlantedGrid.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace homewardtrain
{

inline constexpr SlantedGrid LANE_GRID{{}, 128};

// A train is a single car on its way home. Positioned by the ground below its middle.
class Train : public GameNode
{
public:
    Train(stage::Ref<GameContent> content, stage::Color color, int homeIndex, const Road& road);

    int homeIndex() const { return _homeIndex; }
    Cell cell() const { return _trip.cell(); }
    // Advances by `tiles`. Returns false when the car has left the last tile.
    bool drive(float tiles);

private:
    void showTrip();

    int _homeIndex;
    Trip _trip;
    stage::Ref<stage::Image> _picture;
};

} // namespace homewardtrain
