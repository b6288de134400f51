#pragma once

#include "app/kit/Grid.h"
#include "stage/base/Random.h"

#include <vector>

// A grid in which each cell is empty or holds a piece, stored as the number of its kind. Pieces can be taken
// out, and others fall into the gaps.
class PieceGrid : public GridSize
{
public:
    static constexpr int EMPTY = -1;

    struct Fall
    {
        Cell from, to;
        bool operator==(const Fall&) const = default;
    };

    PieceGrid(int cols, int rows) : GridSize{cols, rows}, _kinds(size(), EMPTY) {}

    // The kind of the piece in that cell; EMPTY where there is none, and outside the grid.
    int at(Cell cell) const { return contains(cell) ? _kinds[indexOf(cell)] : EMPTY; }
    void put(Cell cell, int kind) { _kinds[indexOf(cell)] = kind; }
    void take(Cell cell) { put(cell, EMPTY); }
    void clear() { _kinds.assign(size(), EMPTY); }

    // The empty cells, the lowest row first, each row from the left.
    std::vector<Cell> gaps() const;
    // Moves each piece as far down as it can go. Returns the falls column by column, the lowest piece's
    // first.
    std::vector<Fall> letFall();
    // Returns the unbroken line of cells through `cell` that hold the same kind; `cell` itself comes first.
    // `step` is the offset from one cell of the line to the next: {1, 0} for a row, {1, 1} for a diagonal.
    std::vector<Cell> lineThrough(Cell cell, Cell step) const;

private:
    std::vector<int> _kinds; // row by row
};

// Returns the kinds of `count` pieces in random order: each kind as often as the others, or once more.
inline std::vector<int> shuffledKinds(int count, int kindCount, stage::Random& random)
{
    std::vector<int> kinds(count);
    for (int i = 0; i < count; ++i)
        kinds[i] = i % kindCount;
    random.shuffle(kinds);
    return kinds;
}
