#pragma once

#include "app/kit/Grid.h"

#include <optional>
#include <string>
#include <vector>

namespace zadirerov
{

// A crab among seashells on a sandbank. The crab walks wherever nothing lies in its way, and pushes one
// seashell at a time, if there is room behind the shell. All moves can be undone, back to the beginning.
class Sandbank
{
public:
    // Each line of `map` with a # is a row. # is water, $ a seashell, . a hollow, @ the crab, all else sand.
    // What stands before a row's first # is water, too.
    explicit Sandbank(const std::string& map);

    GridSize size() const { return _size; }
    bool isSand(Cell cell) const { return _size.contains(cell) && _isSand[_size.indexOf(cell)]; }
    // Water that the sand encloses.
    std::vector<Cell> ponds() const;
    const std::vector<Cell>& hollows() const { return _hollows; }
    Cell crab() const { return _positions.crab; }
    const std::vector<Cell>& seashells() const { return _positions.seashells; } // each keeps its index
    std::optional<int> seashellIndexAt(Cell cell) const;
    // Returns whether a seashell lies in every hollow.
    bool isSolved() const;

    // Sends the crab to `goal`. Returns its path, from its old cell on; empty if it can't or needn't move.
    std::vector<Cell> walk(Cell goal);
    // Pushes the seashell away from the crab, which follows. Returns false if the shell has no free sand
    // behind it.
    bool push(int seashellIndex);
    void undo();

private:
    bool isFree(Cell cell) const { return isSand(cell) && !seashellIndexAt(cell); }

    struct Positions
    {
        Cell crab;
        std::vector<Cell> seashells;
    };

    GridSize _size;
    std::vector<bool> _isSand;
    std::vector<Cell> _hollows;
    Positions _positions;
    std::vector<Positions> _history; // before each move
};

} // namespace zadirerov
