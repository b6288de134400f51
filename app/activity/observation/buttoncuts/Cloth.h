#pragma once

#include "app/kit/Grid.h"
#include "app/view/base/ActivityDocument.h"

#include <vector>

namespace buttoncuts
{

// Buttons of several colours, sewn on in rows. Those of one colour that lie in a line, straight or diagonal,
// can be cut off together, if none of another colour lies between them.
class Cloth
{
public:
    static constexpr int BARE = -1; // a place without a button

    // Reads {cols, rows, tiles: the colour at each place, or BARE, row by row}.
    explicit Cloth(const LevelData& level);

    GridSize size() const { return _size; }
    int operator[](Cell cell) const { return _colors[_size.indexOf(cell)]; }
    bool isBare() const;

    // Returns the buttons to mark when a finger came down on `first` and is now on `other`: all buttons from
    // `first` to `other`, or only `first` if these can't be cut off together.
    std::vector<Cell> buttonsBetween(Cell first, Cell other) const;
    void cut(const std::vector<Cell>& buttons);

private:
    GridSize _size;
    std::vector<int> _colors;
};

} // namespace buttoncuts
