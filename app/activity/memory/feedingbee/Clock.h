#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"
#include "stage/display/Shape.h"

#include <functional>

namespace feedingbee
{

// A hive with a clock, which runs until the next flower is ready. Below the clock is a mark for every flower
// of the level. Positioned by the middle of the hive's lower edge.
class Clock : public GameNode
{
public:
    explicit Clock(stage::Ref<GameContent> content);

    void prepare(int flowerCount);
    // Colours the marks of the flowers that were already given, beginning at the right.
    void markGivenFlowers(int flowersLeft);
    // Lets the clock go round once, and then calls `then`.
    void run(std::function<void()> then);
    // The middle of the clock's face, in the parent's coordinates.
    stage::Point faceMiddle() const { return position() + _face->position(); }

private:
    stage::Ref<stage::Shape> _bar, _marks;
    stage::Ref<stage::Clip> _face;
    stage::Steps::Handle _ticking;
    int _flowerCount = 0;
};

} // namespace feedingbee
