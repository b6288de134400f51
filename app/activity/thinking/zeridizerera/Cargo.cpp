/*
 * Does the arithmetic of a train's cargo. useLink() merges two neighbouring numbers through
 * calculate() and marks the link as used; once both links are used, answer() finds the one number
 * left.
 */
#include "app/activity/thinking/zeridizerera/Cargo.h"

#include <algorithm>

namespace zeridizerera
{

std::optional<int> calculate(int left, Operation operation, int right)
{
    switch (operation)
    {
    case Operation::ADD:
        return left + right;
    case Operation::SUBTRACT:
        return left - right;
    case Operation::MULTIPLY:
        return left * right;
    case Operation::DIVIDE:
        break;
    }
    // Zero is tested first, since a remainder by zero is undefined. 7 / 2 leaves 1 and gives
    // nothing.
    if (right == 0 || left % right != 0)
        return {};
    return left / right;
}

Cargo::Cargo(const Numbers& numbers)
{
    std::ranges::copy(numbers, _numbers.begin());
}

std::optional<Cargo::Move> Cargo::useLink(int linkIndex, Operation operation)
{
    const int left = linkIndex, right = linkIndex + 1;
    // Both boxes must hold a number, so a link can be used only once. A refused division returns
    // before anything has changed.
    const auto result = calculate(*_numbers[left], operation, *_numbers[right]);
    if (!result)
        return {};
    // With 6, 2, 3, multiplying on link 1 puts 6 into box 1 and empties box 2; dividing on link 0
    // then leaves 1 in box 1.
    _isLinkUsed[linkIndex] = true;
    // The result has to lie beside the other link, if that link is still unused.
    const Move move = linkIndex == 0 || _isLinkUsed[0] ? Move{left, right} : Move{right, left};
    _numbers[move.from] = {};
    _numbers[move.to] = result;
    return move;
}

std::optional<int> Cargo::answer() const
{
    if (!_isLinkUsed[0] || !_isLinkUsed[1])
        return {};
    return **std::ranges::find_if(_numbers, [](const auto& number) { return number.has_value(); });
}

} // namespace zeridizerera
