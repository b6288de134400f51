/*
 * Moves the ships and the rod in small fixed steps and judges the shots. prepare() fills the row
 * with the numbers from Sums. A touch that ends calls shootAt(), and advance() then moves the rod
 * until moveRod() finds a ship around it or sees it leave the stage. A right hit takes the ship
 * out of _row; the cannon then shows its next number and the other ships close up. _isShooting
 * keeps a second shot from starting before the first is decided.
 */
#include "app/activity/attention/vozezoruze/Game.h"

#include "app/activity/attention/vozezoruze/Sums.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace vozezoruze
{

namespace
{

constexpr float SHIP_DISTANCE = 128;
constexpr float CANNON_HEIGHT = 90;    // above the screen's lower edge
constexpr float SAFE_DISTANCE = 100;   // the least distance from the cannon to the row
constexpr float ROD_SPEED = 600;       // units a second
// At 600 units a second the rod moves 2.5 units in a step.
constexpr double STEP_TIME = 1. / 240; // so short that the rod jumps over nothing, at any frame rate

// Grows evenly with the level: 6.25 units a second in level 1, 16.25 in level 5.
float sinkingSpeed(int level)
{
    return 6.25f + 2.5f * static_cast<float>(level - 1);
}

} // namespace

void Game::initViews()
{
    const float height = Stage::get().height();
    // An invisible sheet over the whole stage takes the touches; the scenery above it is
    // untouchable so that it doesn't catch them.
    add<Quad>(Stage::WIDTH, height, WHITE, 0.f)
        ->onTouch(
            [this](const Touch& touch)
            {
                if (touch.ended())
                    shootAt(touch.in(*this));
            });
    const auto scenery = add<Node>();
    scenery->setTouchable(false);
    const auto ground = texture("tile_ground");
    scenery->add<TiledImage>(ground, Stage::WIDTH, ground->height())->setY(height - ground->height());
    _fuelCell = scenery->add<FuelCell>(content(), 0);
    _fuelCell->setPosition(_fuelCell->width(), height - _fuelCell->height());
    _shipLayer = scenery->add<Node>();

    _rod = scenery->add<Image>(texture("fuel_rod"));
    _rod->alignPivot();
    _rod->hide();
    _cannon = scenery->add<Cannon>(content(), 0);
    _cannon->setPosition(Stage::WIDTH / 2, height - CANNON_HEIGHT);

    steps().atFixedRate(STEP_TIME,
                        [this]
                        {
                            if (hasStarted())
                                advance(static_cast<float>(STEP_TIME));
                        });
}

void Game::prepare(int level)
{
    constexpr double ARRIVAL_TIME = 0.25;
    const Sums sums(level, Stage::get().random());
    _fuelCell->setValue(sums.target);
    // Reversed, because showNextNumber() takes the numbers from the back.
    _numbers.assign(sums.cannonNumbers.rbegin(), sums.cannonNumbers.rend());
    showNextNumber();

    _shipLayer->removeChildren();
    _row.clear();
    for (const int value : sums.shipNumbers)
    {
        const int placeInRow = static_cast<int>(_row.size());
        const auto ship = _shipLayer->add<SpaceShip>(content(), value, placeInRow);
        // Ships are placed by the middle of their lower edge, so they start at y 0 just above the
        // screen and slide in from there.
        ship->setX(SHIP_DISTANCE * (static_cast<float>(placeInRow) + 0.5f));
        if (isInstruction())
            ship->setY(Stage::get().height() * 3 / 8); // below the caption
        else
            ship->tween(ARRIVAL_TIME, {.y = BaseDashBoard::BOARD_HEIGHT + ship->height()});
        _row.push_back(ship);
    }
    arriveIn(ARRIVAL_TIME);
}

void Game::shootAt(Point target)
{
    if (_isShooting)
        return;
    const Point toTarget = target - _cannon->position();
    // y grows downwards, hence the minus signs: a target straight above gives angle 0, one to the
    // right PI / 2. Sine and cosine turn the angle back into a direction of length 1, so the
    // distance of the touch doesn't change the rod's speed.
    const float angle = std::atan2(toTarget.x, -toTarget.y);
    const Point direction = {std::sin(angle), -std::cos(angle)};
    play(SoundManager::SELECT);
    _cannon->aim(angle);
    _cannon->recoil();
    _rod->setPosition(_cannon->position() + direction * Cannon::BARREL_LENGTH);
    _rodVelocity = direction * ROD_SPEED;
    _rod->show();
    _isShooting = true;
}

void Game::advance(float seconds)
{
    if (!isInstruction())
        sink(sinkingSpeed(level()) * seconds);
    if (_rod->isVisible())
        moveRod(seconds);
}

void Game::sink(float distance)
{
    for (const auto& ship : _row)
        ship->moveBy(0, distance);
    // The whole row sinks by the same distance, so the first ship stands for all. The limit is 90
    // + 100 = 190 units above the screen's lower edge.
    if (!_row.empty() && _row.front()->y() > _cannon->y() - SAFE_DISTANCE)
        raise(LEVEL_COMPLETE, false);
}

void Game::moveRod(float seconds)
{
    const Point place = _rod->position() + _rodVelocity * seconds;
    _rod->setPosition(place);
    // After a miss the rod still moves but can hit nothing more.
    if (!_isShooting)
        return;
    // The rod counts as a single point, its middle, and a ship as its whole bounding rectangle.
    const auto ship =
        std::ranges::find_if(_row, [place](const auto& ship) { return ship->bounds().contains(place); });
    if (ship != _row.end())
    {
        _isShooting = false;
        _rod->hide();
        hit(*ship);
    }
    else if (!Rect{0, 0, Stage::WIDTH, Stage::get().height()}.contains(place))
    {
        _isShooting = false; // the rod flies on, though, and long phones still show it
        raise(UPDATE_SCORE, false);
    }
}

// Takes the ship by value: the caller passes an element of _row, and a reference to it would not
// survive the erasing below. After a wrong hit the ship stays in the row and the cannon keeps its
// number.
void Game::hit(Ref<SpaceShip> ship)
{
    constexpr double NEXT_NUMBER_DELAY = 0.2, CLOSE_RANKS_DELAY = 0.5, FLY_OFF_TIME = 1;
    const bool isRight = ship->value() + _cannon->value() == _fuelCell->value();
    report(UPDATE_SCORE, isRight);
    if (!isRight)
        return;
    // Once out of _row the ship no longer sinks and can't be hit again, so its flight is left to
    // flyOff() alone. It stays in _shipLayer until it is gone from view.
    std::erase(_row, ship);
    ship->flyOff(FLY_OFF_TIME);
    after(FLY_OFF_TIME, [ship] { ship->removeFromParent(); });
    after(NEXT_NUMBER_DELAY, [this] { showNextNumber(); });
    after(CLOSE_RANKS_DELAY, [this] { closeRanks(); });
    if (_row.empty())
        raiseAfter(FLY_OFF_TIME, LEVEL_COMPLETE, true);
}

void Game::showNextNumber()
{
    // With no numbers left, the cannon keeps the one it shows.
    if (_numbers.empty())
        return;
    _cannon->setValue(_numbers.back());
    _numbers.pop_back();
}

void Game::closeRanks()
{
    // Centres the row: three ships go to the middle of the stage and 128 units to either side of
    // it.
    float x = (Stage::WIDTH - SHIP_DISTANCE * static_cast<float>(_row.size() - 1)) / 2;
    for (const auto& ship : _row)
    {
        ship->tween(0.5, {.x = x});
        x += SHIP_DISTANCE;
    }
}

} // namespace vozezoruze
