/*
 * Lays out the tiles of a level and gives them kinds so that the heap can be cleared. The
 * constructor reads the layouts and then calls deal() until one attempt succeeds. Dealing and
 * playing use the same test for free tiles, so the pairs dealt can be taken in the order in which
 * they were dealt.
 */
#include "app/activity/composition/sweetymahjong/Heap.h"

#include "app/kit/PieceGrid.h"

#include <algorithm>
#include <cmath>
#include <set>

using stage::Json;

namespace sweetymahjong
{

Heap::Heap(const stage::Xml& level, stage::Random& random)
{
    for (const stage::Xml& layout : level.children("layout"))
        lay(Json::parse(layout.text()).value_or(Json::record()));
    // A failed attempt needs no cleaning up, since the next one overwrites the kinds. If a layout
    // got stuck every time, this would never end.
    while (!deal(random))
        continue;
}

// Gives the tiles their kinds pair by pair, in an order in which a player could take them.
bool Heap::deal(stage::Random& random)
{
    // Tiles are taken from a copy, so those of this heap stay untaken. Both tiles of a pair are
    // chosen from the same free ones, before either is taken.
    Heap remainingHeap = *this;
    for (const int kind : shuffledKinds(static_cast<int>(_tiles.size()) / 2, kindCount(), random))
    {
        const auto freeIndices = remainingHeap.freeTileIndices();
        if (freeIndices.size() < 2)
            return false;
        for (const int tileIndex : random.choose(freeIndices, 2))
        {
            _tiles[tileIndex].kind = kind;
            remainingHeap.take(tileIndex);
        }
    }
    return true;
}

void Heap::lay(const Json& layout)
{
    const int floor = layout["floor"].integer();
    for (const Json& block : layout["blocks"].items())
        if (layout["type"] == "single")
        {
            // The last column is included: [2, 3, 5] lays columns 3, 4 and 5 of row 2.
            for (int col = block[1].integer(); col <= block[2].integer(); ++col)
                _tiles.push_back({floor, static_cast<float>(col), static_cast<float>(block[0].integer())});
        }
        else
        {
            // The tile lies at the average of its cells: (0, 0), (0, 1), (1, 0) and (1, 1) put it
            // at row 0.5, column 0.5.
            Tile tile{floor};
            const auto cellCount = static_cast<float>(block.items().size());
            for (const Json& cell : block.items())
            {
                tile.row += static_cast<float>(cell[0].integer()) / cellCount;
                tile.col += static_cast<float>(cell[1].integer()) / cellCount;
            }
            _tiles.push_back(tile);
        }
}

bool Heap::isFree(int tileIndex) const
{
    const Tile& thisTile = _tiles[tileIndex];
    bool isOpenLeft = true, isOpenRight = true;
    for (const Tile& other : _tiles)
    {
        const float colOffset = other.col - thisTile.col;
        if (other.isTaken || std::abs(other.row - thisTile.row) >= 1)
            continue;
        // Any overlap blocks the tile: one at (0.5, 0.5) on the next floor covers all four cells
        // around it.
        if (other.floor == thisTile.floor + 1 && std::abs(colOffset) < 1)
            return false;
        if (other.floor == thisTile.floor)
        {
            // A neighbour half a row higher or lower closes the side, too. The tile itself has
            // offset 0 and closes neither.
            isOpenLeft &= colOffset != -1;
            isOpenRight &= colOffset != 1;
        }
    }
    return !thisTile.isTaken && (isOpenLeft || isOpenRight);
}

bool Heap::isEmpty() const
{
    return std::ranges::all_of(_tiles, &Tile::isTaken);
}

std::vector<int> Heap::freeTileIndices() const
{
    std::vector<int> freeIndices;
    for (int tileIndex = 0; tileIndex < static_cast<int>(_tiles.size()); ++tileIndex)
        if (isFree(tileIndex))
            freeIndices.push_back(tileIndex);
    return freeIndices;
}

bool Heap::hasPair() const
{
    std::set<int> seenKinds;
    // insert() reports false for a kind already in the set, so the search stops at the first
    // repeated kind.
    return std::ranges::any_of(
        freeTileIndices(), [&](int tileIndex) { return !seenKinds.insert(_tiles[tileIndex].kind).second; });
}

} // namespace sweetymahjong
