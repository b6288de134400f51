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
    _lot.emplace(isInstruction() ? Json::parse(document().xml.child("sample").text()).value_or(Json::record())
                                 : document().level(level).json);
    _ground = add<Node>();
    layGround();
    for (int i = 0; i < static_cast<int>(_lot->cars().size()); ++i)
        addCar(i);
    BaseDashBoard::fitBelow(*_ground);
}

void Game::layGround()
{
    constexpr float WALL = 16;
    const float width = Car::CELL_SIZE * static_cast<float>(_lot->size().cols);
    const float height = Car::CELL_SIZE * static_cast<float>(_lot->size().rows);
    _ground->add<SlicedImage>(texture("tile_wall"), Insets::all(WALL), width + 2 * WALL, height + 2 * WALL)
        ->setPosition(-WALL, -WALL);
    _ground->add<TiledImage>(texture("tile_ground"), width, height);
    _ground->add<Image>(texture("lot_light"))->setSize(width, height);
    _ground->add<Image>(texture("tile_exit"))
        ->setPosition(width, Car::CELL_SIZE * static_cast<float>(_lot->gap().row));
}

void Game::addCar(int number)
{
    const auto car = _ground->add<Car>(content(), _lot->cars()[number], number);
    makeDraggable(*car,
                  {.lifted = [this] { play(SoundManager::SELECT); },
                   .dropped = [this, number, &car = *car] { park(number, car); },
                   .bounds = [this, number] { return boundsOf(number); }});
}

// Returns the line on which a car's middle can be.
Rect Game::boundsOf(int number) const
{
    const auto [from, to] = _lot->reachOf(number);
    Lot::Car car = _lot->cars()[number];
    car.cell = car.cellAt(from);
    const Point lineStart = Car::middleOf(car);
    const float length = Car::CELL_SIZE * static_cast<float>(to - from);
    return {lineStart.x, lineStart.y, car.isAcross() ? length : 0, car.isAcross() ? 0 : length};
}

// Puts a car into the nearest cells.
void Game::park(int number, Car& car)
{
    const Lot::Car& parked = _lot->cars()[number];
    const Point dragOffset = car.position() - Car::middleOf(parked);
    _lot->moveTo(number,
                 parked.offset()
                     + static_cast<int>(std::lround((dragOffset.x + dragOffset.y) / Car::CELL_SIZE)));
    const Point place = Car::middleOf(parked);
    if (!_lot->isSolved() || isOver()) // the time may have run out while the car was held
    {
        car.tween(0.1, {.x = place.x, .y = place.y});
        return;
    }
    play(SoundManager::CORRECT);
    car.tween(0.8, {.x = place.x + Stage::WIDTH, .ease = Ease::QUAD_IN, .then = [&car] {
                        car.removeFromParent();
                    }});
    raise(LEVEL_COMPLETE, true);
}

} // namespace parkinglot
