#pragma once

#include "app/activity/reasoning/darerodaroz/Crystal.h"
#include "app/activity/reasoning/darerodaroz/Mine.h"
#include "app/kit/Actor.h"
#include "app/kit/PieceLayer.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace darerodaroz
{

// A mine in which the player numbers the crystals. Once all have a number, the robot fetches them in this
// order. It gives up when the next crystal is out of reach.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;

private:
    void select(Cell cell);
    void runToNext();
    void collect(Cell cell);
    void runAway();
    void run(Cell to, std::function<void()> then);
    void fail();
    void hideRobot();
    static stage::Point robotPlaceOn(Cell cell);

    Ring<stage::Ref<stage::Texture>> _crystalPictures;
    std::optional<Mine> _mine;
    std::vector<Cell> _route; // the crystals still to fetch, in this order
    stage::Ref<PieceLayer<Crystal>> _crystals;
    stage::Ref<Node> _robot; // the figure and its light
    stage::Ref<Actor> _figure;
};

} // namespace darerodaroz
