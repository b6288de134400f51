#include "app/activity/attention/rovodozezeduv/Throw.h"

#include "stage/Stage.h"

using namespace stage;

namespace rovodozezeduv
{

Throw::Throw(Ref<GameContent> content, Ref<Texture> donut, int column)
    : Swing(std::move(content), std::move(donut))
{
    addWalls();
    addBasket(column);
}

void Throw::addWalls()
{
    const auto candy = texture("candy_color");
    const auto walls = _world.add(Body::Kind::STATIC);
    for (const float x : {0.f, Stage::WIDTH - candy->width()})
    {
        const Rect wall{x, 0, candy->width(), Stage::get().height()};
        add<TiledImage>(candy, wall.width, wall.height)->setX(x);
        walls->addRect(wall, {.elasticity = 1});
    }
}

void Throw::addBasket(int column)
{
    constexpr float COLUMN_WIDTH = 128, WALL = 10;
    const auto picture = texture("catching_hand");
    const Point place{COLUMN_WIDTH * (static_cast<float>(column) + 0.5f),
                      Stage::get().height() - 0.9f * picture->height()};
    _inside = add<Image>(texture("basket_inside"));
    _inside->toBack();
    _front = add<Image>(picture);
    for (Image* const part : {_inside.get(), _front.get()})
    {
        part->alignPivot(0.5f, 0);
        part->setPosition(place);
    }

    const Rect box = _front->bounds();
    const auto basket = _world.add(Body::Kind::STATIC);
    basket->addRect({box.left(), box.top(), WALL, box.height});
    basket->addRect({box.right() - WALL, box.top(), WALL, box.height});
    basket->addRect({box.left() + WALL, box.center().y - WALL, box.width - 2 * WALL, WALL});
}

std::optional<bool> Throw::isCaught() const
{
    constexpr Rect WINDOW{70, 15, 60, 20}; // in the basket
    const Point place = _donut->position();
    if (WINDOW.contains(place - Point{_front->bounds().left(), _front->y()}))
        return true;
    const float below = Stage::get().height() + _donut->picture()->height();
    if (place.y > below || (isCut() && _donut->rests()))
        return false;
    return {};
}

void Throw::leave()
{
    const float depth = _front->height() + _donut->picture()->height() / 2; // it looks out of the basket
    for (Node* const part :
         {_donut->picture(), static_cast<Node*>(_inside.get()), static_cast<Node*>(_front.get())})
        part->tween(0.5, {.dy = depth, .ease = Ease::QUAD_IN});
}

} // namespace rovodozezeduv
