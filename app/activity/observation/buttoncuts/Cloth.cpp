/*
 * Keeps one colour number per place and works out which buttons a stroke may take. Looking up a
 * stroke changes nothing; only cut() writes, by setting places to BARE until isBare() finds
 * nothing else.
 */
#include "app/activity/observation/buttoncuts/Cloth.h"

#include <algorithm>

namespace buttoncuts
{

Cloth::Cloth(const LevelData& level) : _size{level["cols"].integer(), level["rows"].integer()}
{
    for (const stage::Json& color : level["tiles"].items())
        _colors.push_back(color.integer());
}

bool Cloth::isBare() const
{
    return std::ranges::all_of(_colors, [](int color) { return color == BARE; });
}

std::vector<Cell> Cloth::buttonsBetween(Cell first, Cell other) const
{
    const int color = (*this)[first];
    const Cell offset = other - first;
    const int length = std::max(std::abs(offset.col), std::abs(offset.row));
    const bool isStraight =
        offset.col == 0 || offset.row == 0 || std::abs(offset.col) == std::abs(offset.row);
    // A length of zero has to leave here, because the loop divides by it.
    if (length == 0 || !isStraight || (*this)[other] != color)
        return {first};

    std::vector<Cell> buttons;
    for (int i = 0; i <= length; ++i)
    {
        // The division is exact: an offset of {3, -3} has length 3 and gives steps of {1, -1}.
        const Cell cell = first + Cell{offset.col / length * i, offset.row / length * i};
        if ((*this)[cell] == color)
            buttons.push_back(cell);
        else if ((*this)[cell] != BARE)
            return {first};
    }
    return buttons;
}

void Cloth::cut(const std::vector<Cell>& buttons)
{
    for (const Cell cell : buttons)
        _colors[_size.indexOf(cell)] = BARE;
}

} // namespace buttoncuts
