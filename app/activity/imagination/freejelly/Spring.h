#pragma once

#include "app/activity/imagination/freejelly/Course.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Clip.h"

namespace freejelly
{

// A spring from above. Positioned by its centre. The pictures face right.
class Spring : public stage::Clip
{
public:
    Spring(const GameContent& content, Direction direction) : Clip(content.assets->textures("spring_"), 24)
    {
        alignPivot();
        setRotation(rotationOf(direction));
        setLooping(false);
        stop();
    }

    void bounce() { play(); }
};

} // namespace freejelly
