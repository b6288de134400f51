/*
 * Draws at random which side of each inner edge gets the knob, then builds a piece's outline from
 * its four edges. Neighbouring pieces read the same stored flag and trace their common edge from
 * the same end, so their outlines match. A piece asks the cell above and the cell to the left for
 * its upper and left edges.
 */
#include "app/kit/JigsawCut.h"

using namespace stage;

namespace
{

using Line = std::vector<Point>;

// An edge with a round knob, a quarter of the edge wide, that reaches out by `knob`.
Line makeEdge(Point from, Point to, Point knob)
{
    constexpr int STEP_COUNT = 8; // of each of the knob's two bends
    const Point eighth = (to - from) * (1 / 8.f);
    if (knob == Point{})
        return {from, to};
    // For an edge from x = 0 to 160, the knob starts at 60, peaks at 80 and ends at 100.
    const Point left = from + eighth * 3, top = from + eighth * 4 + knob, right = from + eighth * 5;
    Line line = {from};
    const auto bend = [&line](Point start, Point corner, Point end)
    {
        for (int i = 0; i <= STEP_COUNT; ++i)
        {
            const float t = static_cast<float>(i) / STEP_COUNT;
            line.push_back(start * ((1 - t) * (1 - t)) + corner * (2 * t * (1 - t)) + end * (t * t));
        }
    };
    bend(left, left + knob, top);
    // Both bends contain the top, so one copy goes.
    line.pop_back();
    bend(top, right + knob, right);
    line.push_back(to);
    return line;
}

} // namespace

JigsawCut::JigsawCut(Grid grid, Random& random) : _grid(grid)
{
    // Border cells get flags too, so that indexOf() fits both lists.
    for (int i = 0; i < grid.size(); ++i)
    {
        _hasKnobBelow.push_back(random.next() > 0.5);
        _hasKnobAtRight.push_back(random.next() > 0.5);
    }
}

std::vector<Point> JigsawCut::outlineOf(Cell piece) const
{
    const Rect box = _grid.boxOf(piece);
    // The lower and the right edge of a cell. Along the picture's border they are straight.
    const auto lowerEdgeOf = [&](Cell cell)
    {
        // Tested before the flag is read, since the cell above may be in row -1.
        const bool isInner = cell.row >= 0 && cell.row < _grid.rows - 1;
        const float knobDirection = !isInner ? 0 : _hasKnobBelow[_grid.indexOf(cell)] ? 1 : -1;
        const float y = cell.row < piece.row ? box.top() : box.bottom();
        return makeEdge({box.left(), y}, {box.right(), y}, {0, knobDirection * box.height / 8});
    };
    const auto rightEdgeOf = [&](Cell cell)
    {
        const bool isInner = cell.col >= 0 && cell.col < _grid.cols - 1;
        const float knobDirection = !isInner ? 0 : _hasKnobAtRight[_grid.indexOf(cell)] ? 1 : -1;
        const float x = cell.col < piece.col ? box.left() : box.right();
        return makeEdge({x, box.top()}, {x, box.bottom()}, {knobDirection * box.width / 8, 0});
    };

    Line outline;
    // Leaves out the last point, with which the next edge begins.
    const auto append = [&outline](const Line& line)
    { outline.insert(outline.end(), line.begin(), line.end() - 1); };
    const auto appendReversed = [&outline](const Line& line)
    { outline.insert(outline.end(), line.rbegin(), line.rend() - 1); };
    // Clockwise from the upper left corner; the lower and left edges run backwards.
    append(lowerEdgeOf(piece + stepTo(Direction::UP)));
    append(rightEdgeOf(piece));
    appendReversed(lowerEdgeOf(piece));
    appendReversed(rightEdgeOf(piece + stepTo(Direction::LEFT)));
    return outline;
}
