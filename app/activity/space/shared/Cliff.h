#pragma once

#include "app/activity/space/shared/Obstacles.h"
#include "app/kit/Grid.h"

#include <string>
#include <vector>

namespace space
{

// The rock on both sides of a valley and the ledges between, as tiles of a grid, with the places of the
// piggy, its home and the obstacles.
class Cliff : public Grid
{
public:
    static constexpr float TILE_SIZE = 64;
    struct Obstacle
    {
        std::string name;
        stage::Point place; // upper left corner
    };

    Cliff(int cols, int rows) : Grid{{cols, rows}, TILE_SIZE}, _isRock(size()) {}
    // A cliff as large as the screen, with a wall at either side and ledges below piggy and home. It has no
    // other floor.
    Cliff(Cell piggy, Cell home);

    void addRock(Cell cell) { _isRock.at(indexOf(cell)) = true; }
    bool isRock(Cell cell) const { return _isRock.at(indexOf(cell)); }
    // Returns which wall picture fits the cell's neighbours: 1 for rock on the left, 2 above, 4 on the right
    // and 8 below, added up; 16 and 17 where a ledge juts out of a wall to the right or to the left.
    int getWallType(Cell cell) const;

    // Stands an obstacle on the ledge in that row, or hangs it below.
    void addObstacle(const std::string& name, stage::Size size, float middleX, int row, bool hangs = false);
    const std::vector<Obstacle>& obstacles() const { return _obstacles; }

    static int rowCount(); // of the whole screen
    // Returns the middle of the cell's lower edge, on which things stand.
    stage::Point footOf(Cell cell) const
    {
        const stage::Rect box = boxOf(cell);
        return {box.center().x, box.bottom()};
    }

    Cell piggy, home;

private:
    // Cells outside the grid count as rock.
    bool countsAsRock(Cell cell) const { return !contains(cell) || isRock(cell); }

    std::vector<bool> _isRock;
    std::vector<Obstacle> _obstacles;
};

} // namespace space
