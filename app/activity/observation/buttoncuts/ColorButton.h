#pragma once

#include "app/activity/observation/buttoncuts/Cloth.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace buttoncuts
{

// A button, and the thread that holds it. The thread stays when the button is cut off.
class ColorButton : public GameNode
{
public:
    static constexpr int COLOR_COUNT = 6;

    ColorButton(stage::Ref<GameContent> content, int color);

    void cutOff(double delay);

private:
    stage::Ref<stage::Node> _button; // null if the place was bare from the start
    stage::Ref<stage::Image> _thread;
};

} // namespace buttoncuts
