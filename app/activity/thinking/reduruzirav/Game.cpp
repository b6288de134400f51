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

// Empties the rack when a run begins, or when it is full. Otherwise it keeps its balls and its tilt.
void Game::prepare(int level)
{
    if (level == 1 || _rack.isFull())
        emptyRack();
    _balance->show(_rack);
    _balance->setRotation(tiltAngle());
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
        for (const auto& [col, kind] : {std::pair{2, 2}, {3, 4}, {4, 3}, {5, 1}, {6, 0}})
            for (const int row : {3, 4})
                _rack.put({col, row}, kind);
}

void Game::addBall()
{
    play(SoundManager::SHUFFLE);
    _ball = _candidates.next();
    _balance->addBall(_ball);
}

// Drops the waiting ball. Changes `_rack` at once, and then shows the changes step by step.
void Game::drop(int col)
{
    if (_isMoving)
        return;
    const auto cell = _rack.landingCell(col);
    if (!cell)
        return play(SoundManager::WRONG);
    play(SoundManager::SELECT);
    _isMoving = true;
    _rack.put(*cell, _ball);
    _balance->drop(*cell);
    double time = Balance::DROP_TIME;
    for (auto vanishingCells = _rack.vanishingCells(); !vanishingCells.empty();
         vanishingCells = _rack.vanishingCells())
        time = vanish(vanishingCells, time);
    tiltRack(time);
}

// Removes the balls in those cells and lets the others fall, shown `time` seconds from now. Returns in how
// many seconds all balls will lie still.
double Game::vanish(const std::vector<Cell>& vanishingCells, double time)
{
    constexpr double REST_TIME = 0.2;
    Point middle;
    for (const Cell cell : vanishingCells)
    {
        _rack.take(cell);
        middle = middle + _balance->placeOnStage(cell) * (1.f / vanishingCells.size());
    }
    after(time,
          [this, vanishingCells]
          {
              _balance->vanish(vanishingCells);
              play(SoundManager::CORRECT);
          });
    raiseAfter(time, UPDATE_SCORE,
               {{"score", static_cast<int>(vanishingCells.size())}, {"x", middle.x}, {"y", middle.y}});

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
    constexpr double TILT_TIME = 0.4, PRACTICE_LOOK_TIME = 1; // shows the loss before the new deal
    const bool isLost = std::abs(tiltAngle()) == _failRotation || _rack.isFull();
    movesFor(time + TILT_TIME);
    after(time,
          [this, isLost]
          {
              _balance->tween(TILT_TIME, {.rotation = tiltAngle()});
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
float Game::tiltAngle() const
{
    constexpr float MAX_MOMENT = 500; // would tilt the rack by one radian
    return std::clamp(static_cast<float>(_rack.tiltMoment()) / MAX_MOMENT, -_failRotation, _failRotation);
}

} // namespace reduruzirav
