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

    float bodySize() const { return _bodySize; }

    // Glides through the positions that `positionAt` returns for a progress from 0 to 1, then lands.
    void fly(double seconds, std::function<stage::Point(float progress)> positionAt,
             std::function<void()> then = {});

private:
    void land();
    void rest();

    float _bodySize;
    stage::Ref<stage::Node> _body;
    stage::Ref<stage::Image> _standingImage;
    stage::Ref<stage::Clip> _flyingClip;
    stage::Steps::Handle _flight, _restTimer;
};

} // namespace score
