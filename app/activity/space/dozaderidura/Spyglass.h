#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace dozaderidura
{

// Shows a round part of the landscape in the light of dawn, which shines out round it. Its place is the
// middle of its lens.
class Spyglass : public GameNode
{
public:
    // `aim` is what it points at, a place of the landscape.
    Spyglass(stage::Ref<GameContent> content, stage::Point aim);

    void setRadius(float radius);
    // It grows a little, up to that radius.
    void open(float radius);

private:
    stage::Point _aim;
    stage::Ref<stage::Image> _light, _lens, _rim;
};

} // namespace dozaderidura
