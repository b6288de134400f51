#pragma once

#include "app/activity/memory/feedingbee/Bee.h"
#include "app/activity/memory/feedingbee/Clock.h"
#include "app/view/base/BaseGame.h"

namespace feedingbee
{

// A garden with a flower for each of its bees. Each time the clock has gone round, a flower is ready, and the
// player gives it to a bee. Raises UPDATE_SCORE for each flower given, and LEVEL_COMPLETE when all bees are
// fed or one has got a second flower.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Returns whether all bees are fed, or one was fed twice.
    bool isDecided() const { return _isDecided; }

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    enum class FlowerState
    {
        GROWING,
        READY,
        FLYING
    };

    void plantTrees(int level);
    void growFlower();
    void onTouch(const stage::Touch& touch);
    Bee* beeAt(stage::Point place) const;
    void giveFlower(Bee& bee);
    void onFlowerGiven(Bee& bee, bool wasHungry);
    void clearGarden();

    std::vector<stage::Ref<stage::Image>> _trees;
    stage::Ref<Clock> _clock;
    stage::Ref<stage::Node> _beeLayer;
    std::vector<stage::Ref<Bee>> _bees;
    bool _areBeesLeaving = false;
    Bee* _touchedBee = nullptr;

    stage::Ref<stage::Image> _flower;
    FlowerState _flowerState = FlowerState::GROWING;
    int _flowersLeft = 0; // not yet given
    bool _isDecided = false;
};

} // namespace feedingbee
