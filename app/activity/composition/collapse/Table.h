#pragma once

#include "app/kit/PieceGrid.h"

namespace collapse
{

// A table full of gifts. Gifts of one kind that touch form a group. Gifts fall into the gaps below them, and
// columns move left into empty ones.
class Table : public PieceGrid
{
public:
    Table() : PieceGrid(12, 6) {}

    void deal(int kindCount, stage::Random& random);
    bool isEmpty() const;
    // The gift in that cell and all of its kind that touch it, directly or through each other.
    std::vector<Cell> groupAt(Cell cell) const;
    // Moves the columns left, into the empty ones.
    std::vector<Fall> closeColumns();
};

} // namespace collapse
