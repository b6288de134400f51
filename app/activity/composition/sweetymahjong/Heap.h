#pragma once

#include "stage/base/Random.h"
#include "stage/data/Json.h"
#include "stage/data/Xml.h"

#include <vector>

namespace sweetymahjong
{

// Tiles heaped up floor on floor, four of each kind. A tile is free if no tile lies on it and at least one of
// its sides, left or right, is open. Two free tiles of one kind can be taken; with good choices, the
// whole heap can be cleared.
class Heap
{
public:
    struct Tile
    {
        int floor = 0;
        float col = 0, row = 0; // fractional if the tile lies between cells
        int kind = 0;
        bool isTaken = false;
    };

    // `level` has `layout` elements: {floor, type: "single", blocks: [[row, first column, last column], ...]}
    // or {floor, type: "multiple", blocks: [[[row, column], ...], ...]} for tiles between several cells.
    Heap(const stage::Xml& level, stage::Random& random);

    const std::vector<Tile>& tiles() const { return _tiles; } // the lowest floor first
    int kindCount() const { return static_cast<int>(_tiles.size()) / TILES_PER_KIND; }

    bool isFree(int tileIndex) const;
    void take(int tileIndex) { _tiles[tileIndex].isTaken = true; }
    bool isEmpty() const;
    bool hasPair() const; // among the free tiles

private:
    static constexpr int TILES_PER_KIND = 4;

    void lay(const stage::Json& layout);
    bool deal(stage::Random& random); // returns false if it got stuck with fewer than two free tiles
    std::vector<int> freeTileIndices() const;

    std::vector<Tile> _tiles;
};

} // namespace sweetymahjong
