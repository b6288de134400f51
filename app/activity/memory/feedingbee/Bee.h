#pragma once

#include "app/activity/memory/feedingbee/Flight.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"

namespace feedingbee
{

// A bee above the garden, with its shadow on the ground. Fed and hungry bees look alike.
class Bee : public GameNode
{
public:
    explicit Bee(stage::Ref<GameContent> content);

    void fly(double seconds);
    // Flies away, straight ahead.
    void leave(double seconds);

    bool isHungry() const { return _isHungry; }
    void feed() { _isHungry = false; }
    // Shows what the bee thinks of a flower: enjoy() if it was hungry, refuse() if it has had one.
    void enjoy();
    void refuse();

private:
    void followFlight();

    Flight _flight;
    stage::Ref<stage::Image> _shadow;
    stage::Ref<stage::Clip> _body;
    bool _isHungry = true;
};

} // namespace feedingbee
