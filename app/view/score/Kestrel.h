#pragma once

#include "stage/display/Clip.h"

#include <functional>

namespace score
{

// The bird that marks the player's place. Positioned by its feet; it faces right.
class Kestrel : public stage::Node
{
public:
    explicit Kestrel(float size);

    float stature() const { return _stature; }

    // Glides along `way`, which returns the position for a progress from 0 to 1, then lands and looks up.
    void fly(double seconds, std::function<stage::Point(float progress)> way,
             std::function<void()> then = {});

private:
    void land();
    void rest();

    float _stature;
    stage::Ref<stage::Node> _body;
    stage::Ref<stage::Image> _standing;
    stage::Ref<stage::Clip> _flying;
    stage::Steps::Handle _flight, _restTimer;
};

} // namespace score
