#pragma once

#include "app/kit/HexagonGrid.h"
#include "stage/base/Random.h"

#include <optional>
#include <vector>

namespace rovuzevozavu
{

// A wood with a fox in its middle that wants to get out. The fox takes the shortest free way to the edge, one
// step at a time.
class Wood
{
public:
    static constexpr HexagonGrid FIELD{{11, 5}, 174, 200};

    explicit Wood(const std::vector<Cell>& bushes);
    // Returns a new wood, with up to 13 bushes at level 1 and up to 9 from level 5 on.
    static Wood deal(int level, stage::Random& random);

    Cell fox() const { return _fox; }
    bool isBush(Cell cell) const { return _isBush[FIELD.indexOf(cell)]; }
    bool isFree(Cell cell) const { return !isBush(cell) && cell != _fox; }
    void plant(Cell cell) { _isBush[FIELD.indexOf(cell)] = true; }

    // Returns where the fox goes next; nothing when it is trapped.
    std::optional<Cell> nextStep() const;
    void move(Cell to) { _fox = to; }
    bool hasEscaped() const { return isEdge(_fox); }

private:
    static bool isEdge(Cell cell);

    std::vector<bool> _isBush;
    Cell _fox{FIELD.cols / 2, FIELD.rows / 2};
};

} // namespace rovuzevozavu
