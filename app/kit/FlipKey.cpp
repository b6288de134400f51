#include "app/kit/FlipKey.h"

#include "stage/display/Image.h"
#include "stage/display/Quad.h"

using namespace stage;

namespace
{

Ref<Image> makeSide(Ref<Texture> picture)
{
    const auto side = make<Image>(std::move(picture));
    side->alignPivot();
    return side;
}

} // namespace

FlipKey::FlipKey(Ref<Texture> front, Ref<Texture> back)
    : Button(Ref<Node>(make<Card>(makeSide(front), makeSide(std::move(back)))))
{
    // Takes touches on its whole area, even while it turns and looks narrow.
    const auto touchArea = add<Quad>(front->width(), front->height(), WHITE, 0.f);
    touchArea->alignPivot();
    touchArea->toBack();
}

void FlipKey::flip(Side up, std::function<void()> then)
{
    _up = up;
    face().tween(FLIP_TIME,
                 {.turn = up == Side::FRONT ? 0 : PI, .ease = Ease::LINEAR, .then = std::move(then)});
}
