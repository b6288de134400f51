#pragma once

#include "app/kit/PieceGrid.h"
#include "app/kit/Ring.h"
#include "stage/data/Xml.h"

#include <string>
#include <vector>

namespace veggirabbit
{

// What lies on the beds of a garden. Veggies drop onto them in small groups, one moves at a time, and three
// or more of a kind in a row or column vanish, with the green below them.
class Garden : public PieceGrid
{
public:
    // The map in the level's text has a '#' for each bed. `types`: number of kinds of veggies; `pairs`:
    // how many a group has of its first, second and third kind; `targets`: number of green beds.
    Garden(const stage::Xml& level, stage::Random& random);

    bool isBed(Cell cell) const { return contains(cell) && _isBed[indexOf(cell)]; }
    bool isGreen(Cell cell) const { return contains(cell) && _isGreen[indexOf(cell)]; }
    bool isFree(Cell cell) const { return isBed(cell) && at(cell) == EMPTY; }
    int countFree() const;
    bool hasVeggies() const;
    bool hasGreens() const;

    // Drops the next group. Returns its cells; empty when there are too few free beds.
    std::vector<Cell> drop();
    // Moves a veggie and returns its path, both ends included; empty when there is no path.
    std::vector<Cell> move(Cell from, Cell to);
    // Removes and returns the streak through a cell, if any.
    std::vector<Cell> takeStreak(Cell cell);

private:
    Garden(const std::vector<std::string>& map, stage::Random& random);

    std::vector<bool> _isBed, _isGreen;
    Ring<Cell> _beds; // in the order in which they are filled
    Ring<std::vector<int>> _groups;
};

} // namespace veggirabbit
