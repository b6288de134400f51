#pragma once

#include "app/activity/thinking/shared/GameForTwo.h"

namespace roduvadizirozo
{

using thinking::Side;

// Whoever closes in pieces of the other side turns them over. Reports how many pieces `player` and `enemy`
// have, after each move and when the game is over. The practice shows where pieces can be set, and is won
// with ten pieces; a run shows these cells only after the player has touched a forbidden one.
class Game : public thinking::GameForTwo
{
public:
    using GameForTwo::GameForTwo;

    static constexpr float CELL_SIZE = 64;
    static stage::Ref<stage::Node> makePieceFor(const GameNode& node, Side side);

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override { startTurn(Side::PLAYER); }
    void clearGame() override { _pieces->clear(); }

    stage::Ref<stage::Node> makePiece(Side side) const override { return makePieceFor(*this, side); }
    bool isAllowed(Cell cell) const override;
    Cell chooseComputerMove() const override;
    void refuseMove() override;
    void onPieceSet(Cell cell) override;

private:
    void startTurn(Side side);
    void showHints();
    void turnOver(Cell cell, double delay);
    bool isDecided() const;
    void nextTurn();
    void pass();
    stage::Json pieceCounts() const;
    stage::Json result() const; // of a game that is over

    stage::Ref<stage::Node> _field, _hints;
    stage::Ref<Notice> _passNotice;
};

} // namespace roduvadizirozo
