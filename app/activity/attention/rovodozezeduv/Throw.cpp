/*
 * Puts a swinging donut above a basket and judges where it ends up. Swing's constructor makes the
 * donut and its world first; the side walls and the basket then join that world as static bodies,
 * so that the donut bounces off the walls and can land in the basket. The pictures are separate
 * from these bodies and placed by the same measurements. isCaught() changes nothing and can be
 * asked repeatedly, while sinkBasket() moves the pictures and leaves the basket's body in place.
 */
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

// Adds a wall at each side of the stage. It is shown as a candy pole, whose top is below the pause key.
void Throw::addWalls()
{
    constexpr float WALL_THICKNESS = 10, POLE_TOP = ROPE_TOP_Y + 26;
    const auto candy = texture("candy_color");
    const float height = Stage::get().height();
    const auto walls = _world.add(Body::Kind::STATIC);
    for (const bool isLeft : {true, false})
    {
        walls->addRect({isLeft ? 0 : Stage::WIDTH - WALL_THICKNESS, 0, WALL_THICKNESS, height},
                       {.elasticity = 1});
        const auto pole = add<TiledImage>(candy, candy->width(), height - POLE_TOP);
        // The inner edge of each pole lies on the inner face of its wall; the rest of a wider
        // picture reaches beyond the stage's side.
        pole->setPosition(isLeft ? WALL_THICKNESS - candy->width() : Stage::WIDTH - WALL_THICKNESS, POLE_TOP);
        const auto knob = add<Image>(texture("candy_knob"));
        knob->alignPivot();
        knob->setPosition(pole->bounds().center().x, POLE_TOP);
    }
}

void Throw::addBasket(int column)
{
    constexpr float COLUMN_WIDTH = 128, WALL_THICKNESS = 10;
    const auto picture = texture("catching_hand");
    // The middle of the column: column 1 gives x = 192, column 8 gives 1088.
    const Point place{COLUMN_WIDTH * (static_cast<float>(column) + 0.5f),
                      Stage::get().height() - 0.9f * picture->height()};
    _back = add<Image>(texture("basket_inside"));
    // Swing has already added the donut, so the inside must go behind it, while the front, added
    // last, covers it.
    _back->toBack();
    _front = add<Image>(picture);
    for (Image* const part : {_back.get(), _front.get()})
    {
        part->alignPivot(0.5f, 0);
        part->setPosition(place);
    }

    const Rect box = _front->bounds();
    const auto basket = _world.add(Body::Kind::STATIC);
    basket->addRect({box.left(), box.top(), WALL_THICKNESS, box.height});
    basket->addRect({box.right() - WALL_THICKNESS, box.top(), WALL_THICKNESS, box.height});
    // The basket's floor fills the gap between its side walls, and its lower edge is at half the
    // picture's height.
    basket->addRect({box.left() + WALL_THICKNESS, box.center().y - WALL_THICKNESS,
                     box.width - 2 * WALL_THICKNESS, WALL_THICKNESS});
}

std::optional<bool> Throw::isCaught() const
{
    constexpr Rect CATCH_AREA{70, 15, 60, 20}; // holds the centre of a caught donut; relative to the basket
    const Point place = _donut->position();
    // This test comes first, because a donut that rests in the basket would otherwise count as
    // missed below.
    if (CATCH_AREA.contains(place - Point{_front->bounds().left(), _front->y()}))
        return true;
    const float lowestY = Stage::get().height() + _donut->picture()->height();
    // Rest counts only after the cut: a donut that hangs still on its rope leaves the result open.
    if (place.y > lowestY || (isCut() && _donut->rests()))
        return false;
    return {};
}

void Throw::sinkBasket()
{
    const float depth = _front->height() + _donut->picture()->height() / 2; // half of the donut sticks out
    for (Node* const part :
         {_donut->picture(), static_cast<Node*>(_back.get()), static_cast<Node*>(_front.get())})
        part->tween(0.5, {.dy = depth, .ease = Ease::QUAD_IN});
}

} // namespace rovodozezeduv
