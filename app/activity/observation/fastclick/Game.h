#pragma once

#include "app/activity/observation/fastclick/Flower.h"
#include "app/kit/Cell.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace fastclick
{

// A bed in which a flower comes up every half second. Each flower that is picked is reported with its points.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    void stop() override { _growthTimer.cancel(); }

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override;

private:
    void growNext();
    void pick(Flower& flower);

    Ring<Cell> _cells;
    Ring<stage::Ref<Flower>> _flowers;
    stage::Steps::Handle _growthTimer;
};

} // namespace fastclick
