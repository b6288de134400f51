#pragma once

#include "app/activity/imagination/freejelly/Course.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace freejelly
{

// A tube from above. Positioned by the upper left corner of the box around it. The jelly runs between its
// glass and its floor, which lies in another layer and moves with the glass.
class Tube : public stage::Image
{
public:
    Tube(const GameContent& content, const Course::Tube& tube, stage::Node& floors);

    static stage::Point cornerOf(Cell cell) { return stage::Point(cell.col, cell.row) * Course::TILE_SIZE; }

protected:
    // Returns false in the cells of the box that the tube leaves free.
    bool isTouchedAt(stage::Point ownPoint) const override;

private:
    std::vector<Cell> _cells; // relative to the upper left cell of the box
};

} // namespace freejelly
