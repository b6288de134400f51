#pragma once

#include "app/view/base/GameNode.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

namespace zurirazadodado
{

// What stands before the kitchen's wall, and the worktop, its upper edge at `y`.
class Kitchen : public GameNode
{
public:
    Kitchen(stage::Ref<GameContent> content, float y) : GameNode(std::move(content))
    {
        setTouchable(false);
        const auto things = add<stage::Image>(texture("kitchen"));
        things->alignPivot();
        things->setPosition(stage::Stage::WIDTH / 2, stage::Stage::get().height() / 2);
        add<stage::Image>(texture("counter"))->setY(y);
    }
    static constexpr float WORKTOP = 112; // as much as is seen of it when one plays
};

} // namespace zurirazadodado
