#pragma once

#include "app/kit/PieceGrid.h"

#include <optional>

namespace reduruzirav
{

// The balls in a rack of eight columns that stands on its middle like a seesaw. Three or more of one kind in
// a line vanish; the other balls weigh down the side where they lie.
class Rack : public PieceGrid
{
public:
    static constexpr int BALL_TYPES = 5;

    Rack() : PieceGrid(8, 5) {}

    // Returns where a ball that is dropped into that column comes to lie; nothing when the column is full.
    std::optional<Cell> landingCell(int col) const;
    bool isFull() const;
    // Returns the cells of all balls that lie in a line of three or more, each cell once.
    std::vector<Cell> vanishingCells() const;
    // Returns how strongly the balls pull the right side down, or the left side if negative.
    int tiltMoment() const;
};

} // namespace reduruzirav
