#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"

namespace darerodaroz
{

// A crystal that shines on the floor, positioned by its centre. Once the player has chosen it, it shows a
// number: the robot fetches the crystals in this order.
class Crystal : public GameNode
{
public:
    Crystal(stage::Ref<GameContent> content, stage::Ref<stage::Texture> picture)
        : GameNode(std::move(content))
    {
        const std::string kindSuffix = picture->name().substr(std::string("crystal").size());
        add<stage::Image>(texture("halo" + kindSuffix))->alignPivot();
        _crystalImage = add<stage::Image>(std::move(picture));
        _crystalImage->alignPivot();
    }

    // Shows `number` beside the crystal, or none if it is 0.
    void setNumber(int number)
    {
        if (_numberImage)
            _numberImage->removeFromParent();
        _numberImage = number ? add<stage::Image>(texture("no_" + std::to_string(number))) : nullptr;
        if (_numberImage)
            _numberImage->setPosition(_crystalImage->bounds().left() - 8, _crystalImage->bounds().top());
    }
    static constexpr double LEAVE_TIME = 0.5;
    // Flies up and removes itself.
    void leave()
    {
        constexpr float RISE = 256;
        _crystalImage->tween(LEAVE_TIME, {.spin = 2 * stage::PI});
        tween(LEAVE_TIME, {.dy = -RISE, .alpha = 0, .then = [this] { removeFromParent(); }});
    }

private:
    stage::Ref<stage::Image> _crystalImage, _numberImage;
};

} // namespace darerodaroz
