#pragma once

#include <algorithm>
#include <vector>

// The ground cells that a standing piece covers on a SlantedGrid.
struct Footprint
{
    int col = 0, row = 0;
    int cols = 1, rows = 1;

    // Returns whether this piece has to be drawn before the other. If they share a cell, neither has to.
    bool isBehind(const Footprint& other) const
    {
        return startsBeforeEndOf(other) && !other.startsBeforeEndOf(*this);
    }

private:
    bool startsBeforeEndOf(const Footprint& other) const
    {
        return col < other.col + other.cols && row < other.row + other.rows;
    }
};

// The pieces from far to near, as they have to be drawn. Pieces on the same cells keep their order.
template <class Piece, class FootprintOf>
std::vector<Piece> sortedByDepth(std::vector<Piece> pieces, FootprintOf footprintOf)
{
    // The next piece is the first that has no other remaining piece behind it.
    for (auto next = pieces.begin(); next != pieces.end(); ++next)
    {
        const auto isFarthest = [&](const Piece& piece)
        {
            return std::none_of(next, pieces.end(),
                                [&](const Piece& other)
                                { return footprintOf(other).isBehind(footprintOf(piece)); });
        };
        const auto farthest = std::find_if(next, pieces.end(), isFarthest);
        if (farthest != pieces.end())
            std::rotate(next, farthest, farthest + 1);
    }
    return pieces;
}
