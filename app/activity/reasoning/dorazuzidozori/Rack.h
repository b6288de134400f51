#pragma once

#include "app/view/base/ActivityDocument.h"
#include "stage/base/Random.h"

#include <vector>

namespace dorazuzidozori
{

// Test tubes with spheres of several colours. A sphere may go into an empty tube or onto a sphere of its own
// colour.
class Rack
{
public:
    static constexpr int TUBE_CAPACITY = 4;
    using Tube = std::vector<int>; // the spheres' colours, numbered from 0, from the bottom up

    // Reads a level of the data document: {tubes, spheres, layout: [[0, 1, ...], ...]}. `tubes` and
    // `spheres` are the numbers of tubes and colours. Tubes that the layout doesn't list are empty.
    explicit Rack(const LevelData& level);

    const std::vector<Tube>& tubes() const { return _tubes; }
    bool canMove(int from, int to) const;
    void move(int from, int to);
    // Returns whether a tube holds all spheres of a colour and nothing else.
    bool isComplete(int tubeIndex) const;
    bool isSorted() const;

    // Makes a task look new: recolours it with any of `colorCount` colours, and shuffles the filled tubes.
    void disguise(int colorCount, stage::Random& random);

private:
    std::vector<Tube> _tubes;
    int _filledTubeCount = 0;
};

} // namespace dorazuzidozori
