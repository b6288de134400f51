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
    do
    {
        const auto kinds = shuffledKinds(static_cast<int>(_tiles.size()), noKinds(), random);
        for (std::size_t i = 0; i < _tiles.size(); ++i)
            _tiles[i].kind = kinds[i];
    } while (!hasPair());
}

void Heap::lay(const Json& layout)
{
    const int floor = layout["floor"].integer();
    for (const Json& block : layout["blocks"].items())
        if (layout["type"] == "single")
        {
            for (int col = block[1].integer(); col <= block[2].integer(); ++col)
                _tiles.push_back({floor, static_cast<float>(col), static_cast<float>(block[0].integer())});
        }
        else
        {
            Tile tile{floor};
            const auto noCells = static_cast<float>(block.items().size());
            for (const Json& cell : block.items())
            {
                tile.row += static_cast<float>(cell[0].integer()) / noCells;
                tile.col += static_cast<float>(cell[1].integer()) / noCells;
            }
            _tiles.push_back(tile);
        }
}

bool Heap::isFree(int tile) const
{
    const Tile& own = _tiles[tile];
    bool isOpenLeft = true, isOpenRight = true;
    for (const Tile& other : _tiles)
    {
        const float way = other.col - own.col;
        if (other.isTaken || std::abs(other.row - own.row) >= 1)
            continue;
        if (other.floor == own.floor + 1 && std::abs(way) < 1)
            return false;
        if (other.floor == own.floor)
        {
            isOpenLeft &= way != -1;
            isOpenRight &= way != 1;
        }
    }
    return !own.isTaken && (isOpenLeft || isOpenRight);
}

bool Heap::isEmpty() const
{
    return std::ranges::all_of(_tiles, &Tile::isTaken);
}

bool Heap::hasPair() const
{
    std::set<int> kinds;
    for (int tile = 0; tile < static_cast<int>(_tiles.size()); ++tile)
        if (isFree(tile) && !kinds.insert(_tiles[tile].kind).second)
            return true;
    return false;
}

} // namespace sweetymahjong
