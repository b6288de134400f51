#pragma once

#include "app/kit/Ring.h"

#include <deque>
#include <optional>

namespace rizuzaviridezo
{

// A row of roofs that never ends, with gaps between them. Positions and widths are in columns; the very first
// roof begins at column 0.
class Street
{
public:
    static constexpr float TILE_SIZE = 64; // the width of a column, in units

    struct Roof
    {
        int index = 0; // 0 for the very first roof; chooses the pictures, so neighbours differ
        int col = 0;   // its left edge
        int cols = 1;

        int end() const { return col + cols; }
    };

    explicit Street(stage::Random& random);

    void restart();
    // The roofs from the one under the acrobat to beyond the right edge of the screen.
    const std::deque<Roof>& roofs() const { return _roofs; }
    // Returns the index in roofs() at which a bridge of this length ends; nothing if it ends in the air.
    std::optional<int> landingIndex(float length) const;
    // Moves the acrobat on by `roofCount` roofs, and removes the roofs behind him.
    void advance(int roofCount);

private:
    struct Section
    {
        int cols;
        int gap; // left of the roof
    };
    void addRoof();
    void fillScreen();

    Ring<Section> _pool;
    std::deque<Roof> _roofs;
};

} // namespace rizuzaviridezo
