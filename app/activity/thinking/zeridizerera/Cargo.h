#pragma once

#include <array>
#include <optional>
#include <utility>

namespace zeridizerera
{

enum class Operation
{
    ADD,
    SUBTRACT,
    MULTIPLY,
    DIVIDE
};

inline constexpr Operation OPERATIONS[] = {Operation::ADD, Operation::SUBTRACT, Operation::MULTIPLY,
                                           Operation::DIVIDE};

// Returns nothing where the result would not be a whole number.
std::optional<int> calculate(int left, Operation operation, int right);

// The numbers in a train's three boxes. An operator on one of the two links between them turns the numbers
// beside it into their result immediately, so the order in which the links are used counts.
class Cargo
{
public:
    static constexpr int BOX_COUNT = 3, LINK_COUNT = 2;
    using Numbers = std::array<int, BOX_COUNT>;

    Cargo() = default;
    explicit Cargo(const Numbers& numbers);

    // Returns nothing when the number has gone into another box.
    std::optional<int> number(int box) const { return _numbers[box]; }
    void exchange(int box, int other) { std::swap(_numbers[box], _numbers[other]); }

    struct Move
    {
        int from, to; // the box that is now empty, and the one with the result
    };
    // Replaces the two numbers beside the link by their result. Does nothing if that is no whole number.
    std::optional<Move> useLink(int linkIndex, Operation operation);
    // Returns the only number left when both links are used, and nothing before.
    std::optional<int> answer() const;

private:
    std::array<std::optional<int>, BOX_COUNT> _numbers;
    std::array<bool, LINK_COUNT> _isLinkUsed{};
};

} // namespace zeridizerera
