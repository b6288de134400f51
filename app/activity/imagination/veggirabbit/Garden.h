#pragma once

#include "app/kit/PieceGrid.h"
#include "app/kit/Ring.h"
#include "stage/data/Xml.h"

#include <string>
#include <vector>

namespace veggirabbit
{

// The beds of a garden, some of them green, and the veggies on them. Three or more veggies of a kind side by
// side in a row or column are a streak.
class Garden : public PieceGrid
{
public:
    // The text of `level` is a map with a '#' for each bed. Its attributes: `types` is the number of kinds of
    // veggies, `targets` the number of green beds. Veggies drop in groups of up to three kinds; `pairs` lists
    // how many of each kind a group has.
    Garden(const stage::Xml& level, stage::Random& random);

    bool isBed(Cell cell) const { return contains(cell) && _isBed[indexOf(cell)]; }
    bool isGreen(Cell cell) const { return contains(cell) && _isGreen[indexOf(cell)]; }
    bool isFree(Cell cell) const { return isBed(cell) && at(cell) == EMPTY; }
    int countFreeBeds() const;
    bool hasVeggies() const;
    bool hasGreenBeds() const;

    // Drops the next group of veggies. Returns their cells, or none if there are too few free beds.
    std::vector<Cell> drop();
    // Moves a veggie over free beds. Returns its path, both ends included, or no cells if there is no path.
    std::vector<Cell> move(Cell from, Cell to);
    // Removes the streak through `cell`, if any, and the green of its beds. Returns the streak's cells.
    std::vector<Cell> takeStreak(Cell cell);

private:
    Garden(const std::vector<std::string>& map, stage::Random& random);

    std::vector<bool> _isBed, _isGreen;
    Ring<Cell> _beds; // in the order in which veggies drop onto them
    Ring<std::vector<int>> _groups;
};

} // namespace veggirabbit
