#pragma once

#include "app/activity/thinking/dodadodido/PlayGround.h"
#include "app/activity/thinking/shared/GameForTwo.h"

namespace dodadodido
{

using thinking::Side;

// Five in a row win. Reports, as `noDols`, how many stones the player has set. The practice begins with three
// stones in a row for each side.
class Game : public thinking::GameForTwo
{
public:
    using GameForTwo::GameForTwo;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override { beginTurn(Side::PLAYER); }
    void clearGame() override { _pieces->clear(); }

    stage::Ref<stage::Node> makePiece(Side side) const override { return PlayGround::makeStone(*this, side); }
    bool isAllowed(Cell crossing) const override { return _position.isFree(crossing); }
    Cell chooseComputerMove() const override;
    void onPieceSet(Cell crossing) override;

private:
    void aim(const stage::Touch& touch);
    void finish(const char* result, const char* words, Cell decisiveCell);

    stage::Ref<PlayGround> _field;
    stage::Ref<Notice> _winnerNotice;
};

} // namespace dodadodido
