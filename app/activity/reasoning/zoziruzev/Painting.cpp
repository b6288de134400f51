/*
 * Builds a painting from layered pictures, shrinks it to half size and makes it the face of a
 * button. The button ignores touches until onTap gives it a listener, so a painting without one is
 * mere decoration. Position and swing both refer to the pivot, the nail.
 */
#include "app/activity/reasoning/zoziruzev/Painting.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace zoziruzev
{

Painting::Painting(Ref<GameContent> content, const std::string& sceneName,
                   const std::vector<ScenePart>& parts)
    : GameNode(std::move(content))
{
    constexpr float SCALE = 0.5f, CANVAS_INSET = 20; // the pictures are drawn twice as large as shown
    const auto atlas = this->content()->assets->atlas(sceneName);
    const auto picture = make<Node>();
    const auto frame = picture->add<Image>(texture("frame"));
    // The picture is still at double size here, so the frame is centred in 480 by 480 units.
    frame->setPosition((2 * SIZE - frame->width()) / 2, (2 * SIZE - frame->height()) / 2);
    picture->add<Image>(atlas->texture("canvas"))->setPosition(CANVAS_INSET, CANVAS_INSET);
    const auto addParts = [&](bool isBehind)
    {
        for (const ScenePart& part : parts)
            if (part.isBehind == isBehind)
                picture->add<Image>(atlas->texture(part.picture))->setPosition(part.place);
    };
    // What is added later covers what came before: first the parts behind the source picture, then
    // that picture, then the parts in front.
    addParts(true);
    picture->add<Image>(atlas->texture("source"));
    addParts(false);
    picture->setScale(SCALE);

    _key = add<Button>(picture);
    _key->setTouchable(false);
    // At (120, 60): the middle of the width, a quarter of the way down.
    setPivot(SIZE / 2, SIZE / 4);
}

// Keeps the painting swinging on its nail, at one of three speeds.
void Painting::swing()
{
    constexpr float ANGLE = 3 * PI / 180;
    // A quarter takes 0.5, 0.6 or 0.7 seconds, a full swing 2, 2.4 or 2.8. The last move ends
    // upright, where the first begins, so the repetition shows no jump.
    const double quarterTime = 0.5 + 0.1 * Stage::get().random().below(3);
    timeline()
        .move(*this, quarterTime, {.rotation = ANGLE})
        .move(*this, quarterTime, {.rotation = 0, .ease = Ease::QUAD_IN})
        .move(*this, quarterTime, {.rotation = -ANGLE})
        .move(*this, quarterTime, {.rotation = 0, .ease = Ease::QUAD_IN})
        .repeat();
}

void Painting::onTap(std::function<void()> listener)
{
    _key->setTouchable(true);
    _key->onTriggered(std::move(listener));
}

} // namespace zoziruzev
