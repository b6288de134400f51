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
    _failRotation = std::asin(fulcrum->height() / (Balance::WIDTH / 2)); // at which the bar hits the ground
}

// The rack keeps its balls, and its tilt, throughout a run, unless it is full.
void Game::prepare(int level)
{
    if (level == 1 || _rack.isFull())
        emptyRack();
    _balance->show(_rack);
    _balance->setRotation(tilt());
    _isMoving = false;
    _candidates = Ring(shuffledKinds(5 * Rack::BALL_TYPES, Rack::BALL_TYPES, Stage::get().random()));
    _balance->removeBall();
}

// Empties the rack. For the practice, puts in two balls of each kind, in balance, so that the first ball
// dropped can complete a line.
void Game::emptyRack()
{
    _rack.clear();
    if (isInstruction())
        for (const auto& [col, type] : {std::pair{2, 2}, {3, 4}, {4, 3}, {5, 1}, {6, 0}})
            for (const int row : {3, 4})
                _rack.put({col, row}, type);
}

void Game::addBall()
{
    play(SoundManager::SHUFFLE);
    _ball = _candidates.next();
    _balance->addBall(_ball);
}

// Works out all that follows from the dropped ball, then shows it step by step.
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
    double time = Balance::DROP_TIME;
    for (auto chainedCells = _rack.chainedCells(); !chainedCells.empty(); chainedCells = _rack.chainedCells())
        time = vanish(chainedCells, time);
    tiltRack(time);
}

// Removes lines and lets the balls above them fall, shown from `time` on. Returns the time at which all balls
// lie still.
double Game::vanish(const std::vector<Cell>& chainedCells, double time)
{
    constexpr double REST_TIME = 0.2;
    Point middle;
    for (const Cell cell : chainedCells)
    {
        _rack.take(cell);
        middle = middle + _balance->placeOnStage(cell) * (1.f / chainedCells.size());
    }
    after(time,
          [this, chainedCells]
          {
              _balance->vanish(chainedCells);
              play(SoundManager::CORRECT);
          });
    raiseAfter(time, UPDATE_SCORE,
               {{"score", static_cast<int>(chainedCells.size())}, {"x", middle.x}, {"y", middle.y}});

    time += Balance::VANISH_TIME;
    double longestFallTime = 0;
    for (const PieceGrid::Fall fall : _rack.letFall())
    {
        const double seconds = Balance::FALL_TIME * (fall.to.row - fall.from.row);
        after(time, [this, fall, seconds] { _balance->fall(fall, seconds); });
        longestFallTime = std::max(longestFallTime, seconds);
    }
    return time + longestFallTime + REST_TIME;
}

void Game::tiltRack(double time)
{
    constexpr double TILT_TIME = 0.4, PRACTICE_LOOK_TIME = 1; // to see the loss before the new deal
    const bool isLost = std::abs(tilt()) == _failRotation || _rack.isFull();
    movesFor(time + TILT_TIME);
    after(time,
          [this, isLost]
          {
              _balance->tween(TILT_TIME, {.rotation = tilt()});
              if (isLost)
                  return play(SoundManager::FAIL);
              _isMoving = false;
              if (isTouchable()) // else the level has ended
                  addBall();
          });
    if (isLost)
        raiseAfter(time + (isInstruction() ? PRACTICE_LOOK_TIME : 0), LEVEL_COMPLETE, false);
}

// Returns the tilt in radians, at most the angle at which the bar hits the ground.
float Game::tilt() const
{
    constexpr float MAX_MOMENT = 500; // tilts the rack by one radian
    return std::clamp(static_cast<float>(_rack.moment()) / MAX_MOMENT, -_failRotation, _failRotation);
}

} // namespace reduruzirav
