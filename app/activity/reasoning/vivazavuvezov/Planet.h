#pragma once

#include "app/activity/reasoning/vivazavuvezov/Rings.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace vivazavuvezov
{

// A planet that turns, and the comets that circle it.
class Planet : public GameNode
{
public:
    Planet(stage::Ref<GameContent> content, std::vector<CometRing> rings);

    const std::vector<CometRing>& rings() const { return _rings; }
    // The comets fly apart and off the stage.
    void scatter();

private:
    void turn(float seconds);

    std::vector<CometRing> _rings;
    stage::Ref<stage::Image> _body;
    std::vector<stage::Ref<stage::Node>> _ringNodes;
};

} // namespace vivazavuvezov
