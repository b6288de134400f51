/*
 * Holds the spheres as one vector of colour numbers per tube, and applies the puzzle's rules to
 * them. The constructor puts the level's listed tubes first and empty ones after them. A caller
 * asks canMove() before move(), which checks nothing itself. The puzzle is solved once isSorted()
 * finds each tube either empty or complete.
 */
#include "app/activity/reasoning/dorazuzidozori/Rack.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace dorazuzidozori
{

Rack::Rack(const LevelData& level)
{
    for (const Json& filledTube : level["layout"].items())
    {
        Tube& tube = _tubes.emplace_back();
        for (const Json& color : filledTube.items())
            tube.push_back(color.integer());
    }
    _filledTubeCount = static_cast<int>(_tubes.size());
    // Pads with empty tubes: 3 listed tubes and a total of 5 give 2 empty ones.
    _tubes.resize(level["tubes"].integer());
}

bool Rack::canMove(int from, int to) const
{
    const Tube &source = _tubes[from], &target = _tubes[to];
    return from != to && !source.empty() && target.size() < TUBE_CAPACITY
        && (target.empty() || target.back() == source.back());
}

void Rack::move(int from, int to)
{
    _tubes[to].push_back(_tubes[from].back());
    _tubes[from].pop_back();
}

bool Rack::isComplete(int tubeIndex) const
{
    const Tube& spheres = _tubes[tubeIndex];
    return !spheres.empty() && std::ranges::count(spheres, spheres.front()) == TUBE_CAPACITY;
}

bool Rack::isSorted() const
{
    for (int tubeIndex = 0; tubeIndex < static_cast<int>(_tubes.size()); ++tubeIndex)
        if (!_tubes[tubeIndex].empty() && !isComplete(tubeIndex))
            return false;
    return true;
}

// Must run before the first move, since it takes the first _filledTubeCount tubes for the filled
// ones. Each colour must be below `colorCount`, because it serves as an index into newColors: with
// {2, 0, 1}, colour 0 becomes 2.
void Rack::disguise(int colorCount, Random& random)
{
    std::vector<int> newColors(colorCount);
    std::iota(newColors.begin(), newColors.end(), 0);
    random.shuffle(newColors);
    for (Tube& tube : _tubes)
        for (int& color : tube)
            color = newColors[color];
    std::vector<Tube> filledTubes(_tubes.begin(), _tubes.begin() + _filledTubeCount);
    random.shuffle(filledTubes);
    std::ranges::copy(filledTubes, _tubes.begin());
}

} // namespace dorazuzidozori
