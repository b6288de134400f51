#pragma once

#include "app/activity/reasoning/ridorirovira/Field.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"

#include <map>

namespace ridorirovira
{

// A cannon below a field of balls. Moving the finger turns the cannon, lifting the finger fires. The game
// reports how many balls have gone, and ends when a ball comes to rest below the field.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override { clearGame(); }
    void init(int level) override;
    void clearGame() override;

private:
    void addWalls();
    void loadCannon();
    void turnCannon();
    void fire();
    void moveBall();
    void attachBall();
    void burst(Cell cell);
    void dropLooseBalls();
    void reportGoneBalls(const std::vector<Cell>& cells, double delay);
    stage::Ref<stage::Image> takeHangingBall(Cell cell);

    std::unique_ptr<Field> _field;
    Ring<int> _pool; // the colours of the next balls
    stage::Ref<stage::Node> _ground;
    stage::Ref<stage::Node> _balls;
    stage::Ref<stage::Image> _cannon;
    std::map<int, stage::Ref<stage::Image>> _hangingBalls; // by row * COLS + column

    stage::Ref<stage::Image> _ball; // in the cannon or in flight
    int _color = 0;                 // of _ball
    stage::Point _ballStep;         // how far the ball moves in one step
    stage::Steps::Handle _flight;
    std::optional<stage::Point> _finger, _lastFinger;
    bool _hasCannonTurned = false; // since the last rendered frame
};

} // namespace ridorirovira
