#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/GameNode.h"

#include <string>

namespace zuredariduv
{

// Five fish of one kind in formation. All face the same way, except the target, which may face any way.
// Positioned by the flock's centre.
class Flock : public GameNode
{
public:
    static constexpr int KIND_COUNT = 5;
    static constexpr int PATTERN_COUNT = 7;

    Flock(stage::Ref<GameContent> content, int pattern, int kind);

    Direction targetDirection() const { return _direction; }
    // Each fish swims off in the direction it faces.
    void swimAway(double seconds);

    // Returns the prefix of the picture names for a kind of fish; `kind` counts from 0.
    static std::string animationOf(int kind) { return "fish_" + std::to_string(kind + 1) + "_"; }

private:
    struct Fish
    {
        stage::Ref<stage::Node> picture;
        Direction direction;
    };
    std::vector<Fish> _fish;
    Direction _direction;
};

} // namespace zuredariduv
