/*
 * Shows a lot and lets the player drag its cars, each along its own line. The lot holds the true
 * cells; the views follow it. While a car is held, boundsOf() limits it to the cells in reach, and
 * on release park() rounds its place to a cell, tells the lot and then moves the view there. Views
 * and lot share the car index, with 0 the player's car.
 */
#include "app/activity/imagination/parkinglot/Game.h"

#include "app/kit/Draggable.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace parkinglot
{

void Game::prepare(int level)
{
    removeChildren();
    // A sample that can't be parsed becomes an empty record.
    _lot.emplace(isInstruction() ? Json::parse(document().xml.child("sample").text()).value_or(Json::record())
                                 : document().level(level).json);
    _ground = add<Node>();
    layGround();
    for (int i = 0; i < static_cast<int>(_lot->cars().size()); ++i)
        addCar(i);
    // Comes last, when the ground has all its children and so its full size.
    BaseDashBoard::fitBelow(*_ground);
}

void Game::layGround()
{
    constexpr float WALL_WIDTH = 16;
    const float width = Car::CELL_SIZE * static_cast<float>(_lot->size().cols);
    const float height = Car::CELL_SIZE * static_cast<float>(_lot->size().rows);
    // The wall goes under the ground and juts out on each side, so (0, 0) remains the corner of
    // the first cell and cars need no offset for it.
    _ground
        ->add<SlicedImage>(texture("tile_wall"), Insets::all(WALL_WIDTH), width + 2 * WALL_WIDTH,
                           height + 2 * WALL_WIDTH)
        ->setPosition(-WALL_WIDTH, -WALL_WIDTH);
    _ground->add<TiledImage>(texture("tile_ground"), width, height);
    _ground->add<Image>(texture("lot_light"))->setSize(width, height);
    _ground->add<Image>(texture("tile_exit"))
        ->setPosition(width, Car::CELL_SIZE * static_cast<float>(_lot->gap().row));
}

void Game::addCar(int carIndex)
{
    const auto car = _ground->add<Car>(content(), _lot->cars()[carIndex], carIndex);
    // The handlers keep the index and look the car up in the lot each time, since its cell and
    // reach change with every move.
    makeDraggable(*car,
                  {.lifted = [this] { play(SoundManager::SELECT); },
                   .dropped = [this, carIndex, &car = *car] { park(carIndex, car); },
                   .bounds = [this, carIndex] { return boundsOf(carIndex); }});
}

// Returns the line along which a car's middle can move, as a Rect without width or height.
Rect Game::boundsOf(int carIndex) const
{
    const auto [from, to] = _lot->reachOf(carIndex);
    Lot::Car car = _lot->cars()[carIndex];
    car.cell = car.cellAt(from);
    const Point lineStart = Car::middleOf(car);
    const float length = Car::CELL_SIZE * static_cast<float>(to - from);
    return {lineStart.x, lineStart.y, car.isAcross() ? length : 0, car.isAcross() ? 0 : length};
}

// Puts a car into the nearest cells.
void Game::park(int carIndex, Car& car)
{
    const Lot::Car& parkedCar = _lot->cars()[carIndex];
    // The car moves along one axis only, so the other part of the offset is 0 and the sum is the
    // signed distance. 130 rounds to 1 cell, 150 to 2.
    const Point dragOffset = car.position() - Car::middleOf(parkedCar);
    _lot->moveTo(carIndex,
                 parkedCar.offset()
                     + static_cast<int>(std::lround((dragOffset.x + dragOffset.y) / Car::CELL_SIZE)));
    // parkedCar refers into the lot, so after moveTo() this is the new place.
    const Point place = Car::middleOf(parkedCar);
    if (!_lot->isSolved() || isOver()) // the time may have run out while the car was held
    {
        car.tween(0.1, {.x = place.x, .y = place.y});
        return;
    }
    play(SoundManager::CORRECT);
    // The solved car drives out by a whole stage width, while the level is reported at once.
    car.tween(0.8, {.x = place.x + Stage::WIDTH, .ease = Ease::QUAD_IN, .then = [&car] {
                        car.removeFromParent();
                    }});
    raise(LEVEL_COMPLETE, true);
}

} // namespace parkinglot
