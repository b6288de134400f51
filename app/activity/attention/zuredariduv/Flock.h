#pragma once

#include "app/kit/Cell.h"
#include "app/view/base/GameNode.h"

#include <string>

namespace zuredariduv
{

// Five fish of one kind in formation. All look the same way, except the target, which may look any way.
// Positioned by the flock's centre.
class Flock : public GameNode
{
public:
    static constexpr int KIND_COUNT = 5;
    static constexpr int PATTERN_COUNT = 7;

    Flock(stage::Ref<GameContent> content, int pattern, int kind);

    Direction direction() const { return _direction; } // of the target
    // Each fish swims off the way it looks.
    void swimAway(double seconds);

    // The prefix of a kind's pictures; kinds count from 0.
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
