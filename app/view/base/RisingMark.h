#pragma once

#include "stage/display/Node.h"

// A mark that shows for a second what has just happened, at that place: "+10", a tick, a cross. It rises
// (less near the dashboard), fades and removes itself:
//     add<RisingMark>(make<Image>(texture("icon_correct")), 60)->setPosition(piece->position());
class RisingMark : public stage::Node
{
public:
    static constexpr float MAX_RISE = 200;
    static constexpr float MIN_RISE = 40;

    explicit RisingMark(stage::Ref<stage::Node> mark, float maxRise = MAX_RISE);

    // Fades out for a newer mark at the same place.
    void fadeOut() { _mark->tween(0.15, {.alpha = 0}); }

private:
    void advance(double elapsed);
    float riseHeight() const;

    stage::Ref<stage::Node> _mark;
    float _maxRise;
    float _markHeight;
    double _age = 0;
};
