/*
 * Shows one picture of the pair, a background with things on it, and remembers which are still to
 * be found. `_things` keeps the order of the parts, so an index from the puzzle leads directly to
 * its image.
 */
#include "app/activity/observation/differences/PictureBoard.h"

#include "app/view/base/Sheet.h"

using namespace stage;

namespace differences
{

PictureBoard::PictureBoard(Ref<GameContent> content, const std::string& scene,
                           const std::vector<ScenePart>& parts, std::vector<int> differences)
    : GameNode(std::move(content)), _scene(add<Node>()), _differences(std::move(differences))
{
    const auto atlas = this->content()->assets->atlas(scene);
    _scene->add<Image>(atlas->texture("source"));
    for (const ScenePart& part : parts)
    {
        _things.push_back(_scene->add<Image>(atlas->texture(part.picture)));
        _things.back()->setPosition(part.place);
    }
}

void PictureBoard::frame(float from, float to)
{
    constexpr float GAP = 5, BORDER = 9;
    const Size size{WIDTH - 2 * GAP, to - from};
    const auto sheet = add<Sheet>(size.width, size.height, Fill{.color = LIGHT, .toColor = 0xE9E0C8});
    sheet->setPosition(GAP, from);
    // Added after the scene, the sheet would cover it if left on top.
    sheet->toBack();
    // The x is 5 + 9 = 14 and the width 640 - 10 - 18 = 612. The same area clips the scene and
    // decides in shows() which taps count.
    _visiblePart = {GAP + BORDER, from + BORDER, size.width - 2 * BORDER, size.height - 2 * BORDER};
    _scene->setClip(_visiblePart);
}

std::optional<int> PictureBoard::differenceAt(Point place) const
{
    std::optional<int> nearest;
    float minDistance = 0;
    for (const int thingIndex : _differences)
    {
        const Rect bounds = _things[thingIndex]->bounds();
        const float distance = (bounds.center() - place).length();
        if (bounds.contains(place) && (!nearest || distance < minDistance))
        {
            nearest = thingIndex;
            minDistance = distance;
        }
    }
    return nearest;
}

void PictureBoard::markFound(int thingIndex)
{
    // From now on a tap on this thing is a miss, unless another one still to be found lies there.
    std::erase(_differences, thingIndex);
    // Added to this node, not to `_scene`, so that the clip doesn't cut a ring near the border.
    const auto ring = add<Image>(texture("ring"));
    ring->alignPivot();
    ring->setPosition(_things[thingIndex]->bounds().center());
    ring->setScale(2);
    ring->setAlpha(0);
    ring->tween(0.25, {.alpha = 1, .scale = 1});
}

} // namespace differences
