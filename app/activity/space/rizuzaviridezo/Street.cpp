/*
 * Produces the endless row of roofs from a shuffled pool of sections, each a roof width with the
 * gap before it. Roofs are appended on the right as the acrobat moves on and dropped on the left,
 * so the front roof is the one he stands on. Columns and indices keep growing until restart().
 */
#include "app/activity/space/rizuzaviridezo/Street.h"

#include "stage/Stage.h"

namespace rizuzaviridezo
{

namespace
{

// Columns from the acrobat's roof to beyond the right edge of the screen, even on long phones.
constexpr int VISIBLE_COL_COUNT = 17 + static_cast<int>(stage::Stage::OUT_OF_SIGHT / Street::TILE_SIZE);

} // namespace

Street::Street(stage::Random& random)
{
    // Fifteen sections: every gap from 1 to 5 comes with two narrow roofs and one wide one.
    std::vector<Section> sections;
    for (const int cols : {1, 1, 2})
        for (int gap = 1; gap <= 5; ++gap)
            sections.push_back({cols, gap});
    _pool = Ring<Section>::shuffled(std::move(sections), random);
    restart();
}

void Street::restart()
{
    _roofs.clear();
    // Only the width of this section is used, as the first roof has no gap before it. The pool
    // isn't shuffled again here.
    _roofs.push_back({.cols = _pool.next().cols});
    fillScreen();
}

void Street::fillScreen()
{
    while (_roofs.back().col - _roofs.front().col < VISIBLE_COL_COUNT)
        addRoof();
}

void Street::addRoof()
{
    const auto [cols, gap] = _pool.next();
    const Roof& lastRoof = _roofs.back();
    _roofs.push_back({lastRoof.index + 1, lastRoof.end() + gap, cols});
}

std::optional<int> Street::landingIndex(float length) const
{
    // From a front roof that ends at column 1, a bridge of 128 units reaches column 3. It holds on
    // a roof from 3 to 5, since both edges count.
    const float bridgeEnd = static_cast<float>(_roofs.front().end()) + length / TILE_SIZE;
    for (int i = 1; i < static_cast<int>(_roofs.size()); ++i)
        if (bridgeEnd >= static_cast<float>(_roofs[i].col)
            && bridgeEnd <= static_cast<float>(_roofs[i].end()))
            return i;
    return {};
}

void Street::advance(int roofCount)
{
    // The roof at index `roofCount` becomes the front one. It must exist, because fillScreen()
    // reads both ends of the row.
    _roofs.erase(_roofs.begin(), _roofs.begin() + roofCount);
    fillScreen();
}

} // namespace rizuzaviridezo
