#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace dozaderidura
{

// Shows a round part of the landscape in the light of dawn, with a glow around it. Positioned by the lens's
// centre.
class Spyglass : public GameNode
{
public:
    // `aimPoint` is the point of the landscape picture that appears in the middle of the lens.
    Spyglass(stage::Ref<GameContent> content, stage::Point aimPoint);

    void setRadius(float radius);
    // Appears, and grows a little until the lens has this radius.
    void open(float radius);

private:
    stage::Point _aimPoint;
    stage::Ref<stage::Image> _light, _lens, _rim;
};

} // namespace dozaderidura
