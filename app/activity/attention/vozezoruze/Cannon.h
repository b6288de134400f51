#pragma once

#include "app/activity/attention/vozezoruze/Number.h"
#include "app/view/base/GameNode.h"
#include "stage/display/Image.h"

namespace vozezoruze
{

// A cannon that shows how much fuel it shoots. Positioned by its barrel's pivot.
class Cannon : public GameNode
{
public:
    static constexpr float BARREL_LENGTH = 90;

    Cannon(stage::Ref<GameContent> content, int value) : GameNode(std::move(content))
    {
        _barrel = add<stage::Image>(texture("gun_barrel"));
        _barrel->alignPivot(0.5f, 1);
        const auto body = add<stage::Image>(texture("cannon_body"));
        body->setPivot(body->width() / 2, 50);
        _number = add<Number>(value);
    }

    int value() const { return _number->value(); }
    void setValue(int value) { _number->setValue(value); }
    // `angle` is in radians; 0 is straight up.
    void aim(float angle) { _barrel->setRotation(angle); }
    void recoil()
    {
        _barrel->setScale(1, 0.8f);
        _barrel->tween(0.25, {.scaleY = 1});
    }

private:
    stage::Ref<stage::Image> _barrel;
    stage::Ref<Number> _number;
};

} // namespace vozezoruze
