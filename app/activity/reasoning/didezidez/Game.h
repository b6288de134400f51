#pragma once

#include "app/activity/reasoning/didezidez/Board.h"
#include "app/view/base/BaseGame.h"
#include "stage/display/Image.h"
#include "stage/physics/World.h"

namespace didezidez
{

// Stones on a board without walls. The player shoots the white one to push the black ones off; those with a
// red ring stay where they are. The level ends once no black stone without a ring is left, or the white one
// falls off. UPDATE_SCORE reports each black stone that falls as a success, and each shot as a failure.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override;
    void clearGame() override;
    bool isTouchedAt(stage::Point) const override { return true; } // the player may aim beyond the board

private:
    stage::Ref<stage::Body> addStone(const char* pictureName, Cell cell,
                                     stage::Body::Kind kind = stage::Body::Kind::DYNAMIC);
    void offerShot();
    void shoot(stage::Point target);
    void updateStones(double elapsed);
    void dropStone(stage::Body& stone);
    void endLevel(bool isWon);

    int _cols = 0, _rows = 0;
    stage::Ref<Board> _board;
    stage::Ref<stage::Node> _stones;
    stage::World _world{steps(), {.gravity = {}, .drag = 0.9f, .spinDrag = 5}};
    stage::Ref<stage::Body> _whiteStone;
    int _blackStoneCount = 0;
    bool _canShoot = false;
    bool _hasEnded = false;
};

} // namespace didezidez
