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
    // Lets the key take touches on its whole area, even while it turns and looks narrow.
    const auto touchArea = add<Quad>(front->width(), front->height(), WHITE, 0.f);
    touchArea->alignPivot();
    touchArea->toBack();
}

void FlipKey::flip(Side upperSide, std::function<void()> then)
{
    _upperSide = upperSide;
    face().tween(FLIP_TIME,
                 {.turn = upperSide == Side::FRONT ? 0 : PI, .ease = Ease::LINEAR, .then = std::move(then)});
}
