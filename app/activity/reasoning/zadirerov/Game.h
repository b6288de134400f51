#pragma once

#include "app/activity/reasoning/zadirerov/Sandbank.h"
#include "app/kit/Actor.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/EdgeKey.h"

#include <deque>

namespace zadirerov
{

// A sandbank in the sea. Touching the sand sends the crab there, touching a seashell beside the crab
// pushes the shell away. The key at the edge takes moves back.
class Game : public BaseGame
{
public:
    static constexpr int NO_LEVELS = 7;
    static constexpr float TILE_SIZE = 100;

    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;

private:
    std::vector<Cell> sandCells() const;
    void layGround();
    stage::Ref<stage::Node> layOn(const std::vector<Cell>& cells, const char* picture,
                                  stage::Color tint = stage::WHITE);
    void layPieces();
    stage::Point placeOf(Cell cell) const;

    void giveOrder(std::function<void()> order);
    void carryOutOrders();
    void walkOrPush(Cell cell);
    void walk(Cell goal);
    void push(int seashellIndex);
    void undo();

    std::vector<std::string> _maps; // one for each level
    std::optional<Sandbank> _sandbank;
    stage::Ref<stage::Node> _ground;
    Ring<stage::Ref<stage::Texture>> _seashellPictures;
    std::vector<stage::Ref<stage::Image>> _seashells;
    stage::Ref<Actor> _crab;
    stage::Ref<EdgeKey> _undoKey;

    std::deque<std::function<void()>> _orders; // wait until the crab has done the current one
    stage::Steps::Handle _orderEnd;            // runs when the crab has done the current order
};

} // namespace zadirerov
