/*
 * Carves a maze by a depth-first walk, then answers questions about it from the stored openings.
 * As the walk digs only into unvisited cells, it forms no loops, and findPath() relies on that.
 * Each opening is stored with both cells it joins, which open() keeps in step and which lets
 * tiles() look at just two sides of a cell.
 */
#include "app/kit/Maze.h"

#include <algorithm>

namespace
{

constexpr Direction DIGGING_ORDER[] = {Direction::UP, Direction::DOWN, Direction::LEFT, Direction::RIGHT};

} // namespace

// Digs from each cell to a random unvisited neighbour, and goes back from a cell that has none left.
Maze::Maze(int cols, int rows, stage::Random& random) : _grid{cols, rows}, _openings(_grid.size())
{
    std::vector<bool> isVisited(_grid.size());
    const int startRow = random.below(rows);
    std::vector<Cell> trail = {{random.below(cols), startRow}};
    isVisited[_grid.indexOf(trail.back())] = true;
    while (!trail.empty())
    {
        const Cell cell = trail.back();
        std::vector<Direction> unvisitedSides;
        for (const Direction side : DIGGING_ORDER)
            if (const Cell next = cell + stepTo(side);
                _grid.contains(next) && !isVisited[_grid.indexOf(next)])
                unvisitedSides.push_back(side);
        if (unvisitedSides.empty())
        {
            trail.pop_back();
            continue;
        }
        const Direction side = random.pick(unvisitedSides);
        open(cell, side);
        trail.push_back(cell + stepTo(side));
        isVisited[_grid.indexOf(trail.back())] = true;
    }
}

void Maze::open(Cell cell, Direction side)
{
    // The neighbour must lie in the grid; the constructor checks this before it picks a side.
    _openings[_grid.indexOf(cell)][static_cast<int>(side)] = true;
    _openings[_grid.indexOf(cell + stepTo(side))][static_cast<int>(opposite(side))] = true;
}

bool Maze::isOpen(Cell cell, Direction side) const
{
    return _grid.contains(cell) && _openings[_grid.indexOf(cell)][static_cast<int>(side)];
}

std::vector<Cell> Maze::findPath(Cell start, Cell goal) const
{
    if (!_grid.contains(start) || !_grid.contains(goal))
        return {};
    // Explores the maze from the goal, and notes for each cell its neighbour on the way to the goal.
    std::vector<Cell> nextTowardsGoal(_grid.size());
    std::vector<Cell> reachedCells = {goal};
    // The goal points to itself, which is no neighbour, so that all its open sides are explored.
    nextTowardsGoal[_grid.indexOf(goal)] = goal;
    for (std::size_t i = 0; i < reachedCells.size(); ++i)
    {
        // Copied, since push_back() below may move the list's storage.
        const Cell cell = reachedCells[i];
        for (const Direction side : DIRECTIONS)
            if (const Cell next = cell + stepTo(side);
                isOpen(cell, side) && next != nextTowardsGoal[_grid.indexOf(cell)])
            {
                nextTowardsGoal[_grid.indexOf(next)] = cell;
                reachedCells.push_back(next);
            }
    }
    std::vector<Cell> path = {start};
    // Ends because each step follows a link set during the search, and the maze joins all cells.
    while (path.back() != goal)
        path.push_back(nextTowardsGoal[_grid.indexOf(path.back())]);
    return path;
}

std::vector<std::vector<Maze::Tile>> Maze::tiles() const
{
    const int lastCol = 2 * cols();
    std::vector tiles(lastCol + 1, std::vector(2 * rows() + 1, TILE_WALL));
    for (int index = 0; index < _grid.size(); ++index)
    {
        const Cell cell = _grid.cellOf(index);
        // Mirrored: with 3 columns there are 7 tile columns, and cell column 0 goes to 5, column 2
        // to 1. So a way to the left leads to col + 1.
        const int col = lastCol - 2 * cell.col - 1, row = 2 * cell.row + 1;
        tiles[col][row] = TILE_ROAD;
        if (isOpen(cell, Direction::DOWN))
            tiles[col][row + 1] = TILE_ROAD;
        if (isOpen(cell, Direction::LEFT))
            tiles[col + 1][row] = TILE_ROAD;
    }
    return tiles;
}
