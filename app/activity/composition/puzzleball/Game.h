#pragma once

#include "app/activity/composition/puzzleball/Block.h"
#include "app/kit/Actor.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace puzzleball
{

// The strait on which the player slides the rafts. As soon as a path leads home, the king walks along it. The
// game reports each bonus that he picks up, and his arrival.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void prepare(int level) override;

private:
    void layWater();
    void addBlock(int tileIndex);
    void addKing(const Tile& departure);
    void followFinger();
    void walk(const std::vector<int>& wayHome);
    void face(Direction direction);
    void pickUpBonus(int tileIndex, double delay);

    std::optional<Strait> _strait;
    Ring<stage::Ref<stage::Texture>> _bonuses;
    int _touchedTileIndex = 0;
    Cell _targetCell;
    bool _isMoving = false; // true while a raft moves, and once the king has set out

    stage::Ref<stage::Node> _field;
    std::vector<stage::Ref<Block>> _blocks; // in the order of the strait's tiles
    stage::Ref<Actor> _king;
};

} // namespace puzzleball
