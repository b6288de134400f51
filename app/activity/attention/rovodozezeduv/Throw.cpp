#include "app/activity/attention/rovodozezeduv/Throw.h"

#include "stage/Stage.h"

using namespace stage;

namespace rovodozezeduv
{

Throw::Throw(Ref<GameContent> content, Ref<Texture> donut, int column)
    : Swing(std::move(content), std::move(donut), {std::floor(0.3f * Stage::get().height()), 64}, {0, 100})
{
    addWalls();
    addBasket(column);
}

// Adds two candy poles, mostly in the side margins; their tops are below the pause key.
void Throw::addWalls()
{
    constexpr float WALL = 10, POLE_TOP = TOP + 26;
    const auto candy = texture("candy_color");
    const float height = Stage::get().height();
    const auto walls = _world.add(Body::Kind::STATIC);
    for (const bool isLeft : {true, false})
    {
        walls->addRect({isLeft ? 0 : Stage::WIDTH - WALL, 0, WALL, height}, {.elasticity = 1});
        const auto pole = add<TiledImage>(candy, candy->width(), height - POLE_TOP);
        pole->setPosition(isLeft ? WALL - candy->width() : Stage::WIDTH - WALL, POLE_TOP);
        const auto knob = add<Image>(texture("candy_knob"));
        knob->alignPivot();
        knob->setPosition(pole->bounds().center().x, POLE_TOP);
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
    constexpr Rect CATCH_AREA{70, 15, 60, 20}; // holds the centre of a caught donut; relative to the basket
    const Point place = _donut->position();
    if (CATCH_AREA.contains(place - Point{_front->bounds().left(), _front->y()}))
        return true;
    const float lowestY = Stage::get().height() + _donut->picture()->height();
    if (place.y > lowestY || (isCut() && _donut->rests()))
        return false;
    return {};
}

void Throw::sinkBasket()
{
    const float depth = _front->height() + _donut->picture()->height() / 2; // the donut sticks out above
    for (Node* const part :
         {_donut->picture(), static_cast<Node*>(_inside.get()), static_cast<Node*>(_front.get())})
        part->tween(0.5, {.dy = depth, .ease = Ease::QUAD_IN});
}

} // namespace rovodozezeduv
