#include "app/activity/reasoning/vivazavuvezov/Game.h"

#include "stage/Stage.h"
#include "stage/display/Quad.h"

#include <cmath>

using namespace stage;

namespace vivazavuvezov
{

namespace
{

constexpr float START_X = 250, STEP = 500; // from planet to planet
constexpr double FLIGHT_TIME = 0.5;

} // namespace

void Game::initViews()
{
    add<Quad>(Stage::WIDTH, Stage::get().height(), BLACK, 0.f); // takes the taps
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
    _planets.push_back(addPlanet(START_X + STEP, ringsOf(level)));
    _planets.push_back(addPlanet(START_X + 2 * STEP, ringsOf(level + 1)));
    _planets.front()->setY(startY());
    _ship->setPosition(_planets.front()->position());
    _ship->setScale(1);
    _ship->setRotation(aim(startY()));
    _isReady = true;
}

Ref<Planet> Game::addPlanet(float x, std::vector<Ring> rings)
{
    const auto planet = _space->add<Planet>(content(), std::move(rings));
    planet->setPosition(x, Stage::get().height() / 2);
    return planet;
}

// By turns it starts above its target and below it.
float Game::startY() const
{
    return Stage::get().height() * (_level % 2 == 1 ? 0.25f : 0.75f);
}

float Game::aim(float startY) const
{
    return std::atan2(Stage::get().height() / 2 - startY, STEP);
}

void Game::launch()
{
    _isReady = false;
    play(SoundManager::SELECT);
    _ship->fire->start();
    const Point from = _ship->position(), to = _planets[1]->position();
    const Point nose = Point{std::cos(_ship->rotation()), std::sin(_ship->rotation())} * _ship->noseX;
    const auto hit = timeOfHit(_planets[1]->rings(), from + nose - to, nose, FLIGHT_TIME);
    const Point end = from + (to - from) * static_cast<float>(hit.value_or(FLIGHT_TIME) / FLIGHT_TIME);
    _ship->tween(hit.value_or(FLIGHT_TIME),
                 {.x = end.x, .y = end.y, .ease = Ease::LINEAR, .then = [this, hit, place = end + nose] {
                      hit ? bounce(place) : land();
                  }});
}

void Game::land()
{
    constexpr double LOOK_TIME = 0.6;
    _ship->fire->stop();
    _planets[1]->scatter();
    report(UPDATE_SCORE, true, toStage(_ship->position()));
    after(LOOK_TIME, [this] { moveOn(); });
}

// All move on by a planet; the rocket's becomes the first.
void Game::moveOn()
{
    constexpr double MOVE_TIME = 1;
    ++_level;
    _planets.push_back(addPlanet(START_X + 3 * STEP, ringsOf(_level + 1)));
    for (const auto& planet : _planets)
        planet->tween(MOVE_TIME, {.dx = -STEP});
    _planets[1]->tween(MOVE_TIME, {.y = startY()});
    _ship->tween(MOVE_TIME, {.x = START_X, .y = startY(), .rotation = aim(startY())});
    after(MOVE_TIME,
          [this]
          {
              _planets.front()->removeFromParent();
              _planets.pop_front();
              makeReady(SUCCESS);
          });
}

// It turns back from the comet and drifts off the stage.
void Game::bounce(Point place)
{
    const float slope = std::tan(_ship->rotation());
    const float way = _ship->x() + 2 * _ship->noseX;
    report(UPDATE_SCORE, false, toStage(place));
    _ship->setScale(-1, 1);
    _ship->setRotation(-_ship->rotation());
    _ship->tween(way / STEP * FLIGHT_TIME,
                 {.dx = -way,
                  .dy = way * slope,
                  .ease = Ease::LINEAR,
                  .then = [this]
                  {
                      _ship->fire->stop();
                      _ship->setPosition(_planets.front()->position());
                      _ship->setScale(1);
                      _ship->setRotation(aim(startY()));
                      _ship->setAlpha(0);
                      _ship->tween(0.3, {.alpha = 1});
                      makeReady(FAIL);
                  }});
}

void Game::makeReady(const char* result)
{
    _isReady = true;
    raise(LEVEL_COMPLETE, {{"result", result}});
}

} // namespace vivazavuvezov
