/*
 * Shows a mirror with a sign that can stand at one of three places across it. The constructor
 * leaves the sign hidden and sets only its height; showSign() gives it its x, so it has no proper
 * place before that call.
 */
#pragma once

#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

#include <array>

namespace attention
{

// The driver's mirror, in which a sign shows the lane of the next obstacle.
class RearMirror : public GameNode
{
public:
    explicit RearMirror(stage::Ref<GameContent> content) : GameNode(std::move(content))
    {
        setTouchable(false);
        const auto mirror = add<stage::Image>(texture("back_mirror"));
        alignPivot();
        _sign = add<stage::Image>(texture("icon_sign"));
        _sign->setTint(0x008000);
        _sign->alignPivot();
        _sign->setY(mirror->height() / 2);
        hideSign();
    }

    // `lane` is used as an index without a check, so it must be 0 to 2. Each call starts the sign
    // small again and lets it grow to full size.
    void showSign(int lane)
    {
        constexpr std::array<float, 3> SIGN_XS = {33, 97, 166};
        _sign->setX(SIGN_XS[lane]);
        _sign->show();
        _sign->setScale(0.3f);
        _sign->tween(0.25, {.scale = 1, .ease = stage::Ease::CUBIC_OUT});
    }
    void hideSign() { _sign->hide(); }

private:
    stage::Ref<stage::Image> _sign;
};

} // namespace attention
