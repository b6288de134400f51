#pragma once

#include "stage/display/Clip.h"

// An animation that plays once and then removes itself: an explosion, a splash. Positioned by its centre.
//     add<PassingClip>(textures("explosion_"), 15)->setPosition(bomb->position());
class PassingClip : public stage::Clip
{
public:
    PassingClip(std::vector<stage::Ref<stage::Texture>> frames, float framesPerSecond)
        : Clip(std::move(frames), framesPerSecond)
    {
        setTouchable(false);
        alignPivot();
        setLooping(false);
        onEnd([this] { removeFromParent(); });
    }
};
