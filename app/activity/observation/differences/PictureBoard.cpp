#include "app/activity/observation/differences/PictureBoard.h"

using namespace stage;

namespace differences
{

PictureBoard::PictureBoard(Ref<GameContent> content, const std::string& scene,
                           const std::vector<ScenePart>& parts, std::vector<int> differences)
    : GameNode(std::move(content)), _differences(std::move(differences))
{
    const auto atlas = this->content()->assets->atlas(scene);
    add<Image>(atlas->texture("source"));
    for (const ScenePart& part : parts)
    {
        _things.push_back(add<Image>(atlas->texture(part.picture)));
        _things.back()->setPosition(part.place);
    }
}

std::optional<int> PictureBoard::differenceAt(Point place) const
{
    for (const int thing : _differences)
        if (_things[thing]->bounds().contains(place))
            return thing;
    return {};
}

void PictureBoard::markFound(int thing)
{
    std::erase(_differences, thing);
    const auto ring = add<Image>(texture("ring"));
    ring->alignPivot();
    ring->setPosition(_things[thing]->bounds().center());
    ring->setScale(2);
    ring->setAlpha(0);
    ring->tween(0.25, {.alpha = 1, .scale = 1});
}

} // namespace differences
