#pragma once

#include "app/kit/Ring.h"

#include <deque>
#include <optional>

namespace rizuzaviridezo
{

// A row of roofs that never ends, with gaps between them. Coordinates are columns, counted from the first
// roof.
class Street
{
public:
    static constexpr float TILE_SIZE = 64; // the width of a column, in units

    struct Roof
    {
        int index = 0; // counted from 0; picks the pictures, so neighbours differ
        int col = 0;   // its left edge
        int cols = 1;

        int end() const { return col + cols; }
    };

    explicit Street(stage::Random& random);

    void restart();
    // The roofs from the acrobat's to beyond the right edge of the screen.
    const std::deque<Roof>& roofs() const { return _roofs; }
    // Returns how many roofs further a bridge of that length leads; nothing when it ends in the air.
    std::optional<int> landing(float length) const;
    // Moves the acrobat on by that many roofs, and drops the roofs behind him.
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
