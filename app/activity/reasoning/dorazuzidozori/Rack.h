#pragma once

#include "app/view/base/ActivityDocument.h"
#include "stage/base/Random.h"

#include <vector>

namespace dorazuzidozori
{

// Spheres of several colours in test tubes, each tube from the bottom up. A sphere goes into an empty tube or
// onto a sphere of its own colour.
class Rack
{
public:
    static constexpr int TUBE_CAPACITY = 4;
    using Tube = std::vector<int>; // colours, counted from 0

    // Reads a level of the data document: {tubes, spheres, layout: [[0, 1, ...], ...]}. `spheres` is the
    // number of colours. Tubes that the layout doesn't fill are empty.
    explicit Rack(const LevelData& level);

    const std::vector<Tube>& tubes() const { return _tubes; }
    bool canMove(int from, int to) const;
    void move(int from, int to);
    // Returns whether a tube holds all spheres of a colour and nothing else.
    bool isComplete(int tube) const;
    bool isSorted() const;

    // Changes the task's looks: other colours out of `colorCount`, and the filled tubes in another order.
    void disguise(int colorCount, stage::Random& random);

private:
    std::vector<Tube> _tubes;
    int _filledCount = 0;
};

} // namespace dorazuzidozori
