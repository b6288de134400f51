#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"
#include "stage/display/Shape.h"

#include <functional>

namespace feedingbee
{

// The hive at the screen's lower edge. Its clock runs until the next flower is ready. Below the clock is a
// mark for every flower of the level. Positioned by the middle of its foot.
class Clock : public GameNode
{
public:
    explicit Clock(stage::Ref<GameContent> content);

    void prepare(int flowerCount);
    // Marks the flowers given, from the right.
    void showFlowers(int flowersLeft);
    // Calls `then` after one round.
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
