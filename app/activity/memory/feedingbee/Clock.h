#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"
#include "stage/display/Shape.h"

#include <functional>

namespace feedingbee
{

// The hive at the lower edge, with a clock that runs until the next flower is ready, and below it a mark for
// every flower of the level. Positioned by the middle of its foot.
class Clock : public GameNode
{
public:
    explicit Clock(stage::Ref<GameContent> content);

    void prepare(int flowerCount);
    // Marks the flowers given, from the right.
    void showFlowers(int flowersLeft);
    // Runs once round, then calls `then`.
    void run(std::function<void()> then);
    // The middle of the clock's face, in the parent's coordinates.
    stage::Point middle() const { return position() + _face->position(); }

private:
    stage::Ref<stage::Shape> _bar, _marks;
    stage::Ref<stage::Clip> _face;
    stage::Steps::Handle _ticking;
    int _flowerCount = 0;
};

} // namespace feedingbee
