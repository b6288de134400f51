#include "app/activity/reasoning/vivazavuvezov/Game.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <cmath>

using namespace stage;

namespace vivazavuvezov
{

namespace
{

constexpr float START_X = 250, PLANET_DISTANCE = 500;
constexpr float EXIT_DISTANCE = 650; // takes the planet left behind out of sight, even on long phones
constexpr float RETURN_SPEED = 1400; // units a second
constexpr double FLIGHT_TIME = 0.5;
constexpr double LANDING_PAUSE = 0.6;
constexpr double MOVE_TIME = 1; // in which all planets move on by one place

} // namespace

void Game::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), BLACK, 0.f); // invisible, but takes the taps
    _space = add<Node>();
    _ship = add<SpaceShip>(content());
}

void Game::initControllers()
{
    onTouch(
        [this](const Touch& touch)
        {
            if (touch.began() && _isReady)
                launch();
        });
}

void Game::prepare(int level)
{
    _level = level;
    _space->removeChildren();
    _planets.clear();
    _planets.push_back(addPlanet(START_X, {}));
    _planets.push_back(addPlanet(START_X + PLANET_DISTANCE, ringsOf(level)));
    _planets.push_back(addPlanet(START_X + 2 * PLANET_DISTANCE, ringsOf(level + 1)));
    _planets.front()->setY(startY());
    resetShip();
}

Ref<Planet> Game::addPlanet(float x, std::vector<CometRing> rings)
{
    const auto planet = _space->add<Planet>(content(), std::move(rings));
    planet->setPosition(x, Stage::get().height() / 2);
    return planet;
}

// Odd levels start above the target, even ones below it.
float Game::startY() const
{
    return Stage::get().height() * (_level % 2 == 1 ? 0.25f : 0.75f);
}

float Game::angleToTarget(float startY) const
{
    return std::atan2(Stage::get().height() / 2 - startY, PLANET_DISTANCE);
}

void Game::launch()
{
    _isReady = false;
    play(SoundManager::SELECT);
    _ship->trail->start();
    const Point from = _ship->position(), to = _planets[1]->position();
    const Point noseOffset = Point{std::cos(_ship->rotation()), std::sin(_ship->rotation())} * _ship->noseX;
    const auto hitTime = timeOfHit(_planets[1]->rings(), from + noseOffset - to, noseOffset, FLIGHT_TIME);
    const double time = hitTime.value_or(FLIGHT_TIME);
    const Point end = from + (to - from) * static_cast<float>(time / FLIGHT_TIME);
    const float returnDistance = end.x + _ship->noseX + Stage::OUT_OF_SIGHT;
    const double returnTime = returnDistance / RETURN_SPEED;
    _ship->tween(time, {.x = end.x, .y = end.y, .ease = Ease::LINEAR, .then = [=, this] {
                            hitTime ? bounce(returnDistance, returnTime) : land();
                        }});
    reportAfter(time, UPDATE_SCORE, !hitTime, toStage(hitTime ? end + noseOffset : end));
    raiseAfter(time + (hitTime ? returnTime : LANDING_PAUSE + MOVE_TIME), LEVEL_COMPLETE, !hitTime);
}

void Game::land()
{
    _ship->trail->stop();
    _planets[1]->scatter();
    after(LANDING_PAUSE, [this] { advancePlanets(); });
}

// Moves all planets on by one place, so that the planet just reached becomes the first.
void Game::advancePlanets()
{
    ++_level;
    _planets.push_back(addPlanet(START_X + 3 * PLANET_DISTANCE, ringsOf(_level + 1)));
    for (const auto& planet : _planets)
        planet->tween(MOVE_TIME, {.dx = planet == _planets.front() ? -EXIT_DISTANCE : -PLANET_DISTANCE});
    _planets[1]->tween(MOVE_TIME, {.y = startY()});
    _ship->tween(MOVE_TIME, {.x = START_X, .y = startY(), .rotation = angleToTarget(startY())});
    after(MOVE_TIME,
          [this]
          {
              _planets.front()->removeFromParent();
              _planets.pop_front();
              _isReady = true;
          });
}

// Makes the ship turn back from the comet and fly out of sight, then puts it on its planet again.
void Game::bounce(float distance, double time)
{
    const float slope = std::tan(_ship->rotation());
    _ship->setScale(-1, 1);
    _ship->setRotation(-_ship->rotation());
    _ship->tween(time,
                 {.dx = -distance,
                  .dy = distance * slope,
                  .ease = Ease::LINEAR,
                  .then = [this]
                  {
                      resetShip();
                      _ship->setAlpha(0);
                      _ship->tween(0.3, {.alpha = 1});
                  }});
}

// Puts the ship on its planet, ready to fly.
void Game::resetShip()
{
    _ship->trail->stop();
    _ship->setPosition(_planets.front()->position());
    _ship->setScale(1);
    _ship->setAlpha(1);
    _ship->setRotation(angleToTarget(startY()));
    _isReady = true;
}

} // namespace vivazavuvezov
