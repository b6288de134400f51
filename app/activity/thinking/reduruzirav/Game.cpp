#include "app/activity/thinking/reduruzirav/Game.h"

#include "stage/Stage.h"

#include <cmath>

using namespace stage;

namespace reduruzirav
{

void Game::initViews()
{
    const auto fulcrum = add<Image>(texture("fulcrum"));
    fulcrum->alignPivot(0.5f, 0);
    fulcrum->setPosition(Stage::WIDTH / 2, Stage::get().height() - fulcrum->height());
    _balance = add<Balance>(content());
    _balance->setPosition(fulcrum->position());
    _balance->onSelectColumn([this](int col) { drop(col); });
    _failRotation = std::asin(fulcrum->height() / (Balance::WIDTH / 2)); // its end is on the ground
}

// The rack keeps its balls, and its tilt, throughout a run.
void Game::prepare(int level)
{
    if (level == 1 || _rack.isFull())
        empty();
    _isMoving = _isTimeUp = false;
    _candidates = Ring(shuffledKinds(5 * Rack::BALL_TYPES, Rack::BALL_TYPES, Stage::get().random()));
    _balance->removeBall();
}

// In the practice two balls of each kind lie there in balance, so that the first one dropped can complete a
// line.
void Game::empty()
{
    _rack.clear();
    if (isInstruction())
        for (const auto& [col, ball] : {std::pair{2, 2}, {3, 4}, {4, 3}, {5, 1}, {6, 0}})
            for (const int row : {3, 4})
                _rack.put({col, row}, ball);
    _balance->show(_rack);
    _balance->setRotation(0);
}

void Game::addBall()
{
    play(SoundManager::SHUFFLE);
    _ball = _candidates.next();
    _balance->addBall(_ball);
}

void Game::drop(int col)
{
    if (_isMoving)
        return;
    const auto cell = _rack.landing(col);
    if (!cell)
        return play(SoundManager::WRONG);
    play(SoundManager::SELECT);
    _isMoving = true;
    _rack.put(*cell, _ball);
    _balance->drop(*cell);
    after(Balance::DROP_TIME, [this] { settle(); });
}

// Lines vanish, what lay on them falls, and may make new lines.
void Game::settle()
{
    const auto chains = _rack.chains();
    if (chains.empty())
        return weigh();
    Point middle;
    for (const Cell cell : chains)
    {
        _rack.take(cell);
        middle = middle + _balance->placeOnStage(cell) * (1.f / chains.size());
    }
    _balance->vanish(chains);
    play(SoundManager::CORRECT);
    after(Balance::VANISH_TIME, [this] { letFall(); });
    raise(UPDATE_SCORE, {{"score", static_cast<int>(chains.size())}, {"x", middle.x}, {"y", middle.y}});
}

void Game::letFall()
{
    constexpr double REST_TIME = 0.2;
    double longest = 0;
    for (const PieceGrid::Fall fall : _rack.letFall())
    {
        const double seconds = Balance::FALL_TIME * (fall.to.row - fall.from.row);
        _balance->fall(fall, seconds);
        longest = std::max(longest, seconds);
    }
    after(longest + REST_TIME, [this] { settle(); });
}

void Game::weigh()
{
    constexpr float MAX_MOMENT = 500; // tilts it by one radian
    constexpr double TILT_TIME = 0.4, LOOK_TIME = 1;
    const float tilt = _rack.moment() / MAX_MOMENT;
    _balance->tween(TILT_TIME, {.rotation = std::clamp(tilt, -_failRotation, _failRotation)});
    _isMoving = false;
    if (std::abs(tilt) >= _failRotation || _rack.isFull())
    {
        play(SoundManager::FAIL);
        setTouchable(false);
        raise(STOP_TIMER);
        after(LOOK_TIME, [this] { raise(LEVEL_COMPLETE, {{"result", FAIL}}); });
    }
    else if (_isTimeUp)
        after(TILT_TIME, [this] { raise(LEVEL_COMPLETE); });
    else
        addBall();
}

void Game::finish()
{
    close();
    _isTimeUp = true;
    if (!_isMoving)
        raise(LEVEL_COMPLETE);
}

} // namespace reduruzirav
