#pragma once

#include "app/kit/Ring.h"

#include <deque>
#include <optional>

namespace rizuzaviridezo
{

// A row of roofs that never ends, with gaps between them. All is counted in columns from where it began.
class Street
{
public:
    static constexpr float TILE_SIZE = 64; // of a column, in units

    struct Roof
    {
        int number = 0; // from 0; neighbours look different by it
        int col = 0;    // its left edge
        int cols = 1;

        int end() const { return col + cols; }
    };

    explicit Street(stage::Random& random);

    void begin();
    // From the one on which the acrobat stands to beyond the right edge of the screen.
    const std::deque<Roof>& roofs() const { return _roofs; }
    // Where a bridge of that length leads from there: the number of roofs on, or nothing when it ends in the
    // air.
    std::optional<int> landing(float length) const;
    // So many roofs on; what lies before is forgotten.
    void advance(int roofs);

private:
    struct Step
    {
        int cols;
        int gap; // before it
    };
    void addRoof();
    void fill();

    Ring<Step> _pool;
    std::deque<Roof> _roofs;
};

} // namespace rizuzaviridezo
