/*
 * Sends numbers from a queue down the sky as bombs, to be shot by their sums. prepare() fills
 * _numbersToCome, addBomb() takes from its front, and a bomb can be hit once it is in _bombs.
 * land() and shoot() both hand it to explode(), which takes it out and completes the level when
 * both lists are empty. In the instruction, the bombs hang still instead, and no timer runs.
 */
#include "app/activity/reasoning/dizarezuzerivava/Game.h"

#include "app/kit/PassingClip.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/display/Filter.h"
#include "stage/display/TiledImage.h"

#include <algorithm>

using namespace stage;

namespace dizarezuzerivava
{

namespace
{

constexpr double DROP_PERIOD = 5;
constexpr double ENTRY_TIME = 0.5;
constexpr double MIN_FALL_SPEED = 7.5, MAX_FALL_SPEED = 10.5; // units a second
constexpr float COLUMN_DISTANCE = 128;
constexpr float PANE_X = Stage::WIDTH * 0.6f; // left edge of the calculator's pane

} // namespace

void Game::initViews()
{
    constexpr float FRAME_WIDTH = 6;
    const float height = Stage::get().height();
    const auto street = texture("texture_ground");
    _groundY = height - street->height();
    add<TiledImage>(street, Stage::WIDTH, street->height())->setY(_groundY);
    // Added after the street and before the pane, so bombs pass in front of the one and behind the
    // other.
    _sky = add<Node>();
    const auto pane = add<Quad>(Stage::WIDTH + Stage::OUT_OF_SIGHT - PANE_X, height, WHITE, 0.3f);
    pane->setX(PANE_X);
    const auto frame = add<Quad>(FRAME_WIDTH, height, 0xF0DFB8);
    frame->setX(PANE_X - FRAME_WIDTH / 2);
    frame->setFilter(Filter::shadow());
    _calculator = add<Calculator>(content());
    _calculator->alignPivot();
    _calculator->setPosition((PANE_X + Stage::WIDTH) / 2, height / 2);
    _calculator->onSum([this](int sum) { shoot(sum); });
}

void Game::prepare(int)
{
    _sky->removeChildren();
    _bombs.clear();
    Random& random = Stage::get().random();
    // The columns stand for x from 128 to 640.
    _columns = Ring<int>::shuffled({1, 2, 3, 4, 5}, random);
    const auto digits = _levelDigits.next();
    const auto targets = targetsFor(digits, random);
    _numbersToCome.assign(targets.begin(), targets.end());
    _calculator->init(digits);
    if (isInstruction())
        hangBombs();
}

void Game::init(int)
{
    if (isInstruction())
        return;
    // The first bomb comes at once and the others at intervals of 5 seconds, so the tenth starts
    // after 45.
    dropBomb();
    every(DROP_PERIOD,
          [this]
          {
              // The timer goes on after the last number, and addBomb() must not be called with an
              // empty queue.
              if (!_numbersToCome.empty())
                  dropBomb();
          });
}

Ref<Bomb> Game::addBomb()
{
    const auto bomb = _sky->add<Bomb>(content(), _numbersToCome.front());
    _numbersToCome.pop_front();
    bomb->setX(COLUMN_DISTANCE * static_cast<float>(_columns.next()));
    return bomb;
}

void Game::hangBombs()
{
    while (!_numbersToCome.empty())
    {
        const auto bomb = addBomb();
        // The size still counts only the bombs before this one: the first five hang in the lower
        // row, and the sixth begins the upper one.
        const float row = _bombs.size() < 5 ? 0 : 1;
        bomb->setY(Stage::get().height() / 2 - row * bomb->height());
        _bombs.push_back(bomb);
    }
}

void Game::dropBomb()
{
    const auto bomb = addBomb();
    // A bomb's position is its lower edge, so this y puts its top right below the dashboard. The
    // lambda refers to the bomb itself, as the local Ref is gone by the time it runs.
    bomb->tween(
        ENTRY_TIME,
        {.y = BaseDashBoard::BOARD_HEIGHT + bomb->height(), .then = [this, &bomb = *bomb] { fall(bomb); }});
}

void Game::fall(Bomb& bomb)
{
    // From here on, shoot() can find the bomb; while it enters, it can't be hit.
    _bombs.emplace_back(&bomb);
    // The bomb starts below the dashboard, but takes as long as if it fell from the screen's upper edge.
    const double fallDistance = _groundY - bomb.height();
    // A distance of 525 units, for example, takes between 50 and 70 seconds.
    bomb.tween(fallDistance / Stage::get().random().between(MIN_FALL_SPEED, MAX_FALL_SPEED),
               {.y = _groundY, .ease = Ease::LINEAR, .then = [this, &bomb] { land(bomb); }});
}

void Game::land(Bomb& bomb)
{
    if (!isOver()) // after the run, a bomb costs nothing: nobody could stop it
    {
        const Point place = toStage(bomb.position());
        play(SoundManager::WRONG);
        // Raised by hand rather than with report(), to add the type that decides the cost.
        raise(UPDATE_SCORE, {{"result", FAIL}, {"type", "ground"}, {"x", place.x}, {"y", place.y}});
    }
    explode(bomb);
}

void Game::shoot(int number)
{
    // If several bombs had this number, the one that began to fall first would be hit.
    const auto hitBomb =
        std::ranges::find_if(_bombs, [=](const auto& bomb) { return bomb->number() == number; });
    if (hitBomb == _bombs.end())
        return report(UPDATE_SCORE, false, toStage({PANE_X / 2, Stage::get().height() / 2}));
    constexpr float MIN_Y = 270; // a score shown higher up would have less room to rise
    // A copy, because explode() erases from _bombs, which makes the iterator invalid.
    const Ref<Bomb> bomb = *hitBomb;
    report(UPDATE_SCORE, true, toStage({bomb->x(), std::max(bomb->middle().y, MIN_Y)}));
    explode(*bomb);
}

void Game::explode(Bomb& bomb)
{
    constexpr float FRAME_RATE = 15;
    constexpr double LOOK_TIME = 1;
    _sky->add<PassingClip>(textures("explosion_"), FRAME_RATE)->setPosition(bomb.middle());
    // Holds the bomb while the list and the sky let go of it; otherwise it could be destroyed in
    // the middle of its own removal.
    const Ref explodedBomb(&bomb);
    std::erase(_bombs, explodedBomb);
    explodedBomb->removeFromParent();
    if (_bombs.empty() && _numbersToCome.empty())
        raiseAfter(LOOK_TIME, LEVEL_COMPLETE, true);
}

} // namespace dizarezuzerivava
