#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

namespace darerodaroz
{

// A crystal that shines on the floor, positioned by its centre. Once chosen, it shows its number on the
// robot's route.
class Crystal : public GameNode
{
public:
    Crystal(stage::Ref<GameContent> content, stage::Ref<stage::Texture> picture)
        : GameNode(std::move(content))
    {
        const std::string kindSuffix = picture->name().substr(std::string("crystal").size());
        add<stage::Image>(texture("halo" + kindSuffix))->alignPivot();
        _stone = add<stage::Image>(std::move(picture));
        _stone->alignPivot();
    }

    // Shows a number from 1; 0 shows none.
    void setNumber(int number)
    {
        if (_mark)
            _mark->removeFromParent();
        _mark = number ? add<stage::Image>(texture("no_" + std::to_string(number))) : nullptr;
        if (_mark)
            _mark->setPosition(_stone->bounds().left() - 8, _stone->bounds().top());
    }
    static constexpr double LEAVE_TIME = 0.5;
    // Flies up and removes itself.
    void leave()
    {
        constexpr float RISE = 256;
        _stone->tween(LEAVE_TIME, {.spin = 2 * stage::PI});
        tween(LEAVE_TIME, {.dy = -RISE, .alpha = 0, .then = [this] { removeFromParent(); }});
    }

private:
    stage::Ref<stage::Image> _stone, _mark;
};

} // namespace darerodaroz
