#include "app/activity/reasoning/zoziruzev/Painting.h"

#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace zoziruzev
{

Painting::Painting(Ref<GameContent> content, const std::string& scene, const std::vector<ScenePart>& parts)
    : GameNode(std::move(content))
{
    constexpr float SCALE = 0.5f, BORDER = 20; // the pictures are drawn twice as large
    const auto atlas = this->content()->assets->atlas(scene);
    const auto picture = make<Node>();
    const auto frame = picture->add<Image>(texture("frame"));
    frame->setPosition((2 * SIZE - frame->width()) / 2, (2 * SIZE - frame->height()) / 2);
    picture->add<Image>(atlas->texture("canvas"))->setPosition(BORDER, BORDER);
    const auto addParts = [&](bool isBehind)
    {
        for (const ScenePart& part : parts)
            if (part.isBehind == isBehind)
                picture->add<Image>(atlas->texture(part.picture))->setPosition(part.place);
    };
    addParts(true);
    picture->add<Image>(atlas->texture("source"));
    addParts(false);
    picture->setScale(SCALE);

    _key = add<Button>(picture);
    _key->setTouchable(false);
    setPivot(SIZE / 2, SIZE / 4);
}

// Swings on its nail, at one of three paces.
void Painting::swing()
{
    constexpr float ANGLE = 3 * PI / 180;
    const double time = 0.5 + 0.1 * Stage::get().random().below(3);
    timeline()
        .move(*this, time, {.rotation = ANGLE})
        .move(*this, time, {.rotation = 0, .ease = Ease::QUAD_IN})
        .move(*this, time, {.rotation = -ANGLE})
        .move(*this, time, {.rotation = 0, .ease = Ease::QUAD_IN})
        .repeat();
}

void Painting::onTap(std::function<void()> listener)
{
    _key->setTouchable(true);
    _key->onTriggered(std::move(listener));
}

} // namespace zoziruzev
