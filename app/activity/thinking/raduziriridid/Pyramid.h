#pragma once

#include "app/activity/thinking/raduziriridid/Block.h"
#include "app/activity/thinking/raduziriridid/Numbers.h"

namespace raduziriridid
{

// A pyramid in which every number is the sum of the two beneath it. It grows from below, a floor at a time.
// One stone of the new floor is given; the player fills in the rest.
class Pyramid : public GameNode
{
public:
    static constexpr int MAX_FLOORS = 6;
    static constexpr double RISE_TIME = 0.5;

    explicit Pyramid(stage::Ref<GameContent> content); // with its first two floors

    void addFloor();
    int floorCount() const { return static_cast<int>(_floors.size()); }
    // The stones of the lowest floor.
    const std::vector<stage::Ref<Block>>& blocks() const { return _blocks; }

    // The stone that the player writes on, or null.
    Block* selectedBlock() const { return _selectedBlock; }
    void select(Block* block);
    void reveal(Block& block);

private:
    void addFloor(Numbers numbers);

    std::vector<stage::Ref<stage::Node>> _floors; // from the top
    std::vector<stage::Ref<Block>> _blocks;
    Numbers _numbers; // of the lowest floor
    Block* _selectedBlock = nullptr;
};

} // namespace raduziriridid
