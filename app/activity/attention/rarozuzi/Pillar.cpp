/*
 * Builds one tile of the track from its kind: nothing for a gap, otherwise a pillar, with food or
 * a fire on it where the tile has one.
 */
#include "app/activity/attention/rarozuzi/Pillar.h"

#include "stage/Stage.h"
#include "stage/display/Clip.h"
#include "stage/display/SlicedImage.h"

using namespace stage;

namespace rarozuzi
{

namespace
{

constexpr float CAP_HEIGHT = 60; // of the pillar's top, which isn't stretched
constexpr float GRASS_Y = 30;    // the middle of the grass, where food and fires stand

} // namespace

Pillar::Pillar(Ref<GameContent> content, Track::Tile tile, int variant)
    : GameNode(std::move(content)), _tile(tile)
{
    if (_tile == Track::GAP)
        return;
    const auto picture = texture("pillar_1");
    // Only the part below the cap stretches to the height. A picture 20 units wider than the tile
    // starts at -10, so it overhangs equally on both sides.
    add<SlicedImage>(picture, Insets{.top = CAP_HEIGHT}, picture->width(), pillarHeight())
        ->setX((WIDTH - picture->width()) / 2);

    if (_tile == Track::FOOD)
    {
        const auto foods = textures("food_");
        // The remainder lets the variant exceed the number of pictures.
        _foodOrFire = add<Image>(foods[variant % foods.size()]);
    }
    else if (_tile == Track::FIRE)
    {
        _foodOrFire = add<Clip>(textures(variant % 2 == 0 ? "fire_1" : "fire_2"), 24.f);
        _foodOrFire->setName("fire");
    }
    if (_foodOrFire)
    {
        // The pivot is at the bottom, so pictures of different heights all stand on the grass.
        _foodOrFire->alignPivot(0.5f, 1);
        _foodOrFire->setPosition(WIDTH / 2, GRASS_Y);
    }
}

float Pillar::pillarHeight()
{
    return std::floor(Stage::get().height() * 0.4f);
}

void Pillar::consumeFood()
{
    // Only for a food tile: on a gap or a bare pillar _foodOrFire is null.
    _foodOrFire->tween(0.5, {.dy = -2 * _foodOrFire->height(), .alpha = 0, .scale = 0.1f});
}

} // namespace rarozuzi
