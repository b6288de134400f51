/*
 * Merges touching blocks into outlines by keeping only the edges with no sand beyond them. The
 * blocks are first turned clockwise, which the tests for inside and outside rely on. Their edges
 * are then cut where other blocks' corners touch them, pieces covered by a neighbour are dropped,
 * and the rest are chained end to end until a chain finds no next piece.
 */
#include "app/activity/space/ruvudodariz/Islands.h"

#include <algorithm>
#include <list>

using namespace stage;

namespace ruvudodariz
{

namespace
{

constexpr float TOLERANCE = 0.5f;

struct Edge
{
    Point from, to;
};

float cross(Point a, Point b)
{
    return a.x * b.y - a.y * b.x;
}

float dot(Point a, Point b)
{
    return a.x * b.x + a.y * b.y;
}

bool areSame(Point a, Point b)
{
    return (a - b).length() < TOLERANCE;
}

// Returns whether a convex block, with its corners clockwise, covers the place.
bool covers(const Beach::Block& block, Point place)
{
    // With y pointing down, a place inside is on the positive side of each edge. A place exactly
    // on an edge gives 0 and counts as covered.
    for (std::size_t i = 0; i < block.size(); ++i)
        if (cross(block[(i + 1) % block.size()] - block[i], place - block[i]) < 0)
            return false;
    return true;
}

bool isClockwise(const Beach::Block& block)
{
    // The first three corners decide, so a block needs at least three, and these must not lie in
    // one line.
    return cross(block[1] - block[0], block[2] - block[1]) > 0;
}

// Cuts the edge where corners of other blocks lie on it.
std::vector<Edge> piecesOf(Edge edge, const std::vector<Beach::Block>& blocks)
{
    const Point way = edge.to - edge.from;
    const float length = way.length();
    std::vector<float> cutDistances = {0, length};
    for (const Beach::Block& block : blocks)
        for (const Point corner : block)
        {
            const float distanceAlongEdge = dot(corner - edge.from, way) / length;
            const float distanceFromEdge = cross(way, corner - edge.from) / length;
            // Corners near the ends are left out, among them the edge's own. On an edge from (0,
            // 0) to (100, 0), a corner at (40, 0) gives the pieces 0 to 40 and 40 to 100.
            if (std::abs(distanceFromEdge) < TOLERANCE && distanceAlongEdge > TOLERANCE
                && distanceAlongEdge < length - TOLERANCE)
                cutDistances.push_back(distanceAlongEdge);
        }
    std::sort(cutDistances.begin(), cutDistances.end());
    std::vector<Edge> pieces;
    // Two blocks may have a corner at the same spot; this skips the empty piece between the equal
    // cuts.
    for (std::size_t i = 1; i < cutDistances.size(); ++i)
        if (cutDistances[i] - cutDistances[i - 1] > TOLERANCE)
            pieces.push_back({edge.from + way * (cutDistances[i - 1] / length),
                              edge.from + way * (cutDistances[i] / length)});
    return pieces;
}

std::list<Edge> shoresOf(const std::vector<Beach::Block>& blocks)
{
    std::list<Edge> shores;
    for (const Beach::Block& block : blocks)
        for (std::size_t i = 0; i < block.size(); ++i)
            for (const Edge piece : piecesOf({block[i], block[(i + 1) % block.size()]}, blocks))
            {
                const Point way = piece.to - piece.from;
                // A probe one unit to the outer side of the piece's middle. For a top edge that
                // runs right, way is (length, 0) and the probe lies above it.
                const Point outside =
                    (piece.from + piece.to) * 0.5f + Point{way.y, -way.x} * (1 / way.length());
                if (std::ranges::none_of(blocks, [&](const auto& other) { return covers(other, outside); }))
                    shores.push_back(piece);
            }
    return shores;
}

} // namespace

std::vector<Outline> islandsOf(const std::vector<Beach::Block>& blocks)
{
    std::vector<Beach::Block> clockwiseBlocks = blocks;
    for (Beach::Block& block : clockwiseBlocks)
        if (!isClockwise(block))
            std::reverse(block.begin(), block.end());

    std::vector<Outline> islands;
    for (std::list<Edge> shores = shoresOf(clockwiseBlocks); !shores.empty();)
    {
        Outline island;
        // Each shore is taken off the list as it is used, so the chain ends once it is back at its
        // start, whose shore is gone.
        for (auto nextShore = shores.begin(); nextShore != shores.end();)
        {
            const Edge shore = *nextShore;
            shores.erase(nextShore);
            // A shore that goes straight on adds no corner.
            const bool isStraight = island.size() > 1
                && std::abs(cross(shore.to - shore.from, shore.from - island[island.size() - 2]))
                    < TOLERANCE * (shore.to - shore.from).length();
            // After the corners (0, 0) and (40, 0), a shore to (100, 0) replaces the second one.
            // The very first corner isn't tested this way and stays even on a straight side.
            if (isStraight)
                island.pop_back();
            else if (island.empty())
                island.push_back(shore.from);
            island.push_back(shore.to);
            nextShore =
                std::ranges::find_if(shores, [&](const Edge& e) { return areSame(e.from, shore.to); });
        }
        island.pop_back(); // the last corner repeats the first
        islands.push_back(std::move(island));
    }
    return islands;
}

} // namespace ruvudodariz
