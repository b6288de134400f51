#pragma once

#include "app/activity/reasoning/dizarezuzerivava/Bomb.h"
#include "app/activity/reasoning/dizarezuzerivava/Calculator.h"
#include "app/activity/reasoning/dizarezuzerivava/Numbers.h"
#include "app/view/base/BaseGame.h"
#include "stage/Stage.h"

#include <deque>

namespace dizarezuzerivava
{

// Ten bombs fall on a sleeping town, one after the other. A bomb bursts in the air when the
// calculator's result is its number. On the practice board, all bombs hang still.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    stage::Ref<Bomb> addBomb();
    void hangBombs();
    void dropBomb();
    void fall(Bomb& bomb);
    void land(Bomb& bomb);
    void shoot(int number);
    void explode(Bomb& bomb);

    LevelDigits _levelDigits{stage::Stage::get().random()};
    std::deque<int> _numbersToCome;
    Ring<int> _columns;
    std::vector<stage::Ref<Bomb>> _bombs; // those that can be hit already
    float _groundY = 0;
    stage::Ref<stage::Node> _sky;
    stage::Ref<Calculator> _calculator;
};

} // namespace dizarezuzerivava
