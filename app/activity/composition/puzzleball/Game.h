#pragma once

#include "app/activity/composition/puzzleball/Block.h"
#include "app/kit/Actor.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace puzzleball
{

// The strait on which the player slides the rafts. As soon as a path leads home, the king walks it; the board
// reports each thing that he picks up, and at last that he has arrived.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void prepare(int level) override;

private:
    void layWater();
    void addBlock(int number);
    void addKing(const Tile& departure);
    void followFinger();
    void walk(const std::vector<int>& way);
    void face(Direction direction);
    void pickUp(int number, double seconds);

    std::optional<Strait> _strait;
    Ring<stage::Ref<stage::Texture>> _bonuses;
    int _touchedTile = 0;
    Cell _targetCell;
    bool _isMoving = false; // a raft moves, or the king has set out

    stage::Ref<stage::Node> _field;
    std::vector<stage::Ref<Block>> _blocks; // by the numbers of their tiles
    stage::Ref<Actor> _king;
};

} // namespace puzzleball
