#include "app/activity/attention/rarozuzi/Pillar.h"

#include "stage/Stage.h"
#include "stage/display/Clip.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace rarozuzi
{

namespace
{

constexpr float CAP_HEIGHT = 60; // the part that isn't stretched
constexpr float SEAT = 30;       // from the top down to the middle of the grass

} // namespace

Pillar::Pillar(Ref<GameContent> content, Track::Tile tile, int variant)
    : GameNode(std::move(content)), _tile(tile)
{
    if (_tile == Track::GAP)
        return;
    const auto picture = texture("pillar_1");
    add<SlicedImage>(picture, Insets{.top = CAP_HEIGHT}, picture->width(), shaftHeight())
        ->setX((WIDTH - picture->width()) / 2);

    if (_tile == Track::FOOD)
    {
        const auto foods = textures("food_");
        _load = add<Image>(foods[variant % foods.size()]);
    }
    else if (_tile == Track::FIRE)
    {
        _load = add<Clip>(textures(variant % 2 == 0 ? "fire_1" : "fire_2"), 24.f);
        _load->setName("fire");
    }
    if (_load)
    {
        _load->alignPivot(0.5f, 1);
        _load->setPosition(WIDTH / 2, SEAT);
    }
}

float Pillar::shaftHeight()
{
    return std::floor(Stage::get().height() * 0.4f);
}

void Pillar::consumeFood()
{
    _load->tween(0.5, {.dy = -2 * _load->height(), .alpha = 0, .scale = 0.1f});
}

} // namespace rarozuzi
