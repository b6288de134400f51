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

    // {cols, rows, tiles: a colour for each place, row by row}
    explicit Cloth(const LevelData& level);

    GridSize size() const { return _size; }
    int operator[](Cell cell) const { return _colors[_size.indexOf(cell)]; }
    bool isBare() const;

    // The buttons held by a finger that came down on `first` and is now on `other`: all from one to the
    // other, or only `first` where these can't be cut together.
    std::vector<Cell> between(Cell first, Cell other) const;
    void cut(const std::vector<Cell>& buttons);

private:
    GridSize _size;
    std::vector<int> _colors;
};

} // namespace buttoncuts
