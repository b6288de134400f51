#pragma once

#include "app/kit/PieceGrid.h"

namespace collapse
{

// A table full of gifts. Those of one kind that touch are a group; what is taken off lets the others fall,
// and an empty column lets those at its right move up.
class Table : public PieceGrid
{
public:
    Table() : PieceGrid(12, 6) {}

    void deal(int kindCount, stage::Random& random);
    bool isEmpty() const;
    // The gift there and all that touch it, directly or through others of its kind.
    std::vector<Cell> groupAt(Cell cell) const;
    // The columns move left, over the empty ones.
    std::vector<Fall> closeColumns();
};

} // namespace collapse
