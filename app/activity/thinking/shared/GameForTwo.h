#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"

namespace thinking
{

// A board on which the player and the computer set pieces in turn. It knows whose turn it is, takes touches
// only in the player's turn, and lets the computer think for a second. Each game adds its own rules.
class GameForTwo : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;

    // Lays an empty board on `field`, with the upper left corner of its grid at `corner`.
    void layOut(Grid grid, stage::Node& field, stage::Point corner = {});
    // Puts a piece in that cell, without letting it fall.
    void put(Cell cell, Side side);
    void beginTurn(Side side);
    Side whoseTurn() const { return _turn; }
    bool canPlayerSet(Cell cell) const { return _awaitsPlayer && isAllowed(cell); }

    // --- What a game says about its rules.
    virtual stage::Ref<stage::Node> makePiece(Side side) const = 0; // positioned by its centre
    virtual bool isAllowed(Cell cell) const = 0;                    // for the player
    virtual Cell chooseComputerMove() const = 0;
    // Called when the player has touched a cell that isn't allowed.
    virtual void refuseMove() { play(SoundManager::WRONG); }
    // Called when the side whose turn it is has set a piece. Has to begin the next turn, or end the game.
    virtual void onPieceSet(Cell cell) = 0;

    Position _position{{}};
    stage::Ref<PieceLayer<stage::Node>> _pieces;

private:
    void onTapped(Cell cell);
    void makeMove(Cell cell);

    Side _turn = Side::NONE;
    bool _awaitsPlayer = false;
    stage::Ref<Notice> _thinkingNotice;
};

} // namespace thinking
