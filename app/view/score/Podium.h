#pragma once

#include "stage/display/Node.h"

#include <array>
#include <vector>

namespace score
{

// The player's three best scores: gold in the middle, silver to its right, bronze to its left. The block of a
// place without a score is sunk into the ground. (0, 0) is the middle of the podium's foot.
class Podium : public stage::Node
{
public:
    explicit Podium(const std::vector<double>& scores); // the best first

    // Gives a new score its place, 0 for gold. The scores from that place on move down by one, and the block
    // of the new score rises again.
    void award(double score, int place);

private:
    class Block;
    std::array<stage::Ref<Block>, 3> _blocks; // by place
};

} // namespace score
