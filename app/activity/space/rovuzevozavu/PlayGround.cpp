/*
 * Draws the wood in three layers: the tiles, which never change, then the bushes, then the fox.
 * show() rebuilds the bushes and places the fox from a wood, while growBush() and moveFox()
 * animate single changes. The wood itself isn't kept, so the caller must change it alongside.
 */
#include "app/activity/space/rovuzevozavu/PlayGround.h"

#include "stage/display/Image.h"

using namespace stage;

namespace rovuzevozavu
{

namespace
{

constexpr const char *IDLE = "fox_idle_", *WALK = "fox_walk_";

} // namespace

PlayGround::PlayGround(Ref<GameContent> content) : GameNode(std::move(content))
{
    for (int index = 0; index < Wood::FIELD.size(); ++index)
    {
        const Rect box = Wood::FIELD.boxOf(Wood::FIELD.cellOf(index));
        add<Image>(texture("hexa_tile"))->setPosition(box.x, box.y);
    }
    _bushes = add<Node>();
    // The parameter has been moved from, so the member function is asked for the content.
    _fox = add<Actor>(this->content()->assets, IDLE);
    // A wood without bushes gives the fox a place before the first deal.
    show(Wood({}));
}

void PlayGround::show(const Wood& wood)
{
    _bushes->removeChildren();
    for (int index = 0; index < Wood::FIELD.size(); ++index)
        if (const Cell cell = Wood::FIELD.cellOf(index); wood.isBush(cell))
            addBush(cell);
    _fox->setPosition(Wood::FIELD.middleOf(wood.fox()));
    _fox->act(IDLE);
}

void PlayGround::growBush(Cell cell)
{
    constexpr double GROWTH_TIME = 0.25;
    // The bush is added at full size, shrunk to 0.3 and grown back; its centred pivot keeps it in
    // the middle of the cell.
    const auto image = addBush(cell);
    image->setScale(0.3f);
    image->tween(GROWTH_TIME, {.scale = 1});
}

Ref<Node> PlayGround::addBush(Cell cell)
{
    const auto bush = _bushes->add<Image>(texture("wall_tile"));
    bush->alignPivot();
    bush->setPosition(Wood::FIELD.middleOf(cell));
    return bush;
}

void PlayGround::moveFox(Cell to)
{
    const Point place = Wood::FIELD.middleOf(to);
    // Mirrors the fox when it walks to the right. This must be decided before the tween changes
    // its x.
    _fox->setScale(place.x > _fox->x() ? -1.f : 1.f, 1);
    _fox->act(WALK);
    _fox->tween(STEP_TIME,
                {.x = place.x, .y = place.y, .ease = Ease::LINEAR, .then = [this] { _fox->act(IDLE); }});
}

} // namespace rovuzevozavu
