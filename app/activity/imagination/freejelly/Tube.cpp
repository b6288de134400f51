/*
 * Shows a tube as two pictures in different layers, glass above and floor below, and limits
 * touches to the cells that the tube really covers.
 */
#include "app/activity/imagination/freejelly/Tube.h"

#include <algorithm>

using namespace stage;

namespace freejelly
{

Tube::Tube(const GameContent& content, const Course::Tube& tube, Node& floors)
    : Image(content.assets->texture("tube_" + std::to_string(tube.type)))
{
    // Kept relative to the box, so they stay right when the tube is moved.
    for (const Cell cell : tube.cells())
        _cells.push_back(cell - tube.cell);
    setPosition(cornerOf(tube.cell));

    const auto floor = floors.add<Image>(content.assets->texture("floor_" + std::to_string(tube.type)));
    floor->setPosition(position());
    // The floor has another parent and doesn't follow the glass by itself.
    steps().everyFrame([this, floor](double) { floor->setPosition(position()); });
}

bool Tube::isTouchedAt(Point ownPoint) const
{
    const auto covers = [ownPoint](Cell cell)
    {
        const Point place = cornerOf(cell);
        return Rect{place.x, place.y, Course::TILE_SIZE, Course::TILE_SIZE}.contains(ownPoint);
    };
    return std::ranges::any_of(_cells, covers);
}

} // namespace freejelly
