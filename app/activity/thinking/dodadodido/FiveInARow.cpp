#include "app/activity/thinking/dodadodido/FiveInARow.h"

#include <array>
#include <string>

namespace dodadodido
{

namespace
{

constexpr std::size_t WINNING_LENGTH = 5;
constexpr Cell ACROSS{1, 0}, DOWN{0, 1}, DOWN_RIGHT{1, 1}, DOWN_LEFT{-1, 1};
constexpr std::array WAYS = {ACROSS, DOWN, DOWN_RIGHT, DOWN_LEFT};

// '0' is a free crossing, '1' a stone of the player, '2' a stone of the computer.
struct Pattern
{
    const char* stones;
    int crossingIndex; // index in `stones` of the crossing worth taking
};
// Rows of the player that the computer has to stop. THREATS are unbroken, TRICKS have a gap.
constexpr Pattern THREATS[] = {{"01110", 0}, {"211110", 5}, {"011112", 0}};
constexpr Pattern TRICKS[] = {
    {"011010", 3}, {"010110", 2}, {"211101", 4}, {"111012", 3}, {"211011", 3}, {"110112", 2},
    {"210111", 2}, {"101112", 1}, {"011101", 4}, {"101110", 1}, {"010111", 2}, {"111010", 3},
};

using Line = std::vector<Cell>;

// Returns rows, columns and diagonals. The diagonals through the upper corners come twice, and count twice.
std::vector<Line> linesOf(const GridSize& grid)
{
    std::vector<Line> lines;
    const auto addLine = [&](Cell cell, Cell way)
    {
        Line& line = lines.emplace_back();
        for (; grid.contains(cell); cell = cell + way)
            line.push_back(cell);
    };
    const auto addLines = [&](int count, Cell first, Cell step, Cell way)
    {
        for (int i = 0; i < count; ++i)
            addLine({first.col + i * step.col, first.row + i * step.row}, way);
    };
    const Cell topLeft{0, 0}, topRight{grid.cols - 1, 0};
    addLines(grid.rows, topLeft, DOWN, ACROSS);
    addLines(grid.cols, topLeft, ACROSS, DOWN);
    addLines(grid.rows, topLeft, DOWN, DOWN_RIGHT);
    addLines(grid.cols, topLeft, ACROSS, DOWN_RIGHT);
    addLines(grid.rows, topRight, DOWN, DOWN_LEFT);
    addLines(grid.cols, topLeft, ACROSS, DOWN_LEFT);
    return lines;
}

// Adds up the weight of each crossing: the lower the weight, the better for the computer.
class Evaluator
{
public:
    explicit Evaluator(const Position& position)
        : _position(position), _lines(linesOf(position.grid())), _weights(position.grid().size())
    {
    }

    std::vector<int> weighCrossings()
    {
        for (int i = 0; i < _position.grid().size(); ++i)
            weighStone(_position.grid().cellOf(i));
        weighThreats();
        weighTricks();
        return std::move(_weights);
    }

private:
    void addWeight(Cell cell, int weight)
    {
        if (_position.grid().contains(cell))
            _weights[_position.grid().indexOf(cell)] += weight;
    }

    void weighStone(Cell stone)
    {
        const Side side = _position.at(stone);
        if (side == Side::NONE)
            return;
        for (const Cell diagonal : {Cell{-1, -1}, Cell{1, -1}, Cell{-1, 1}, Cell{1, 1}})
            addWeight(stone + diagonal, side == Side::PLAYER ? -1 : 1);
        if (side == Side::COMPUTER)
            for (const Cell way : WAYS)
                weighComputerRow(stone, way);
    }

    // Weighs the free ends of a row of the computer's stones. Skips a row that begins at the edge.
    void weighComputerRow(Cell first, Cell way)
    {
        constexpr std::array BOTH_OPEN_WEIGHTS = {0, -10, -30, -75, -150},
                             ONE_OPEN_WEIGHTS = {0, 0, 0, -40, -150};
        const Cell cellBefore = first - way;
        Cell cellAfter = first;
        std::size_t length = 0;
        for (; _position.at(cellAfter) == Side::COMPUTER; cellAfter = cellAfter + way)
            ++length;
        if (length >= WINNING_LENGTH)
            return;
        if (_position.isFree(cellBefore) && _position.isFree(cellAfter))
        {
            addWeight(cellBefore, BOTH_OPEN_WEIGHTS[length]);
            addWeight(cellAfter, BOTH_OPEN_WEIGHTS[length]);
        }
        else if (_position.isFree(cellBefore))
            addWeight(cellBefore, ONE_OPEN_WEIGHTS[length]);
        else if (_position.at(cellBefore) == Side::PLAYER && _position.isFree(cellAfter))
            addWeight(cellAfter, ONE_OPEN_WEIGHTS[length]);
    }

    std::string stonesOf(const Line& line) const
    {
        std::string stones;
        for (const Cell cell : line)
            stones += static_cast<char>('0' + static_cast<int>(_position.at(cell)));
        return stones;
    }

    // Threats weigh more with each stone that the player has.
    void weighThreats()
    {
        const int stoneCount = _position.count(Side::PLAYER);
        for (const Line& line : _lines)
            for (const auto& [stones, crossingIndex] : THREATS)
                if (const auto start = stonesOf(line).find(stones); start != std::string::npos)
                    addWeight(line[start + crossingIndex], (start == 0 ? -50 : -100) * stoneCount);
    }

    // Weighs the player's rows with a gap, but only in the first line that has such a row.
    void weighTricks()
    {
        for (const Line& line : _lines)
        {
            bool hasTrick = false;
            for (const auto& [stones, crossingIndex] : TRICKS)
                if (const auto start = stonesOf(line).find(stones); start != std::string::npos)
                {
                    addWeight(line[start + crossingIndex], -100);
                    hasTrick = true;
                }
            if (hasTrick)
                return;
        }
    }

    const Position& _position;
    const std::vector<Line> _lines;
    std::vector<int> _weights;
};

} // namespace

std::vector<Cell> fiveThrough(const Position& position, Cell stone)
{
    const Side side = position.at(stone);
    for (const Cell way : WAYS)
    {
        std::vector<Cell> row;
        Cell first = stone;
        while (position.at(first - way) == side)
            first = first - way;
        for (Cell cell = first; position.at(cell) == side; cell = cell + way)
            row.push_back(cell);
        if (row.size() == WINNING_LENGTH)
            return row;
    }
    return {};
}

std::vector<int> weighCrossings(const Position& position)
{
    return Evaluator(position).weighCrossings();
}

Cell chooseCrossing(const Position& position)
{
    const GridSize& grid = position.grid();
    const auto weights = weighCrossings(position);
    int bestIndex = -1;
    for (int i = 0; i < grid.size(); ++i)
        if (position.isFree(grid.cellOf(i)) && (bestIndex < 0 || weights[i] < weights[bestIndex]))
            bestIndex = i;
    return grid.cellOf(bestIndex);
}

} // namespace dodadodido
