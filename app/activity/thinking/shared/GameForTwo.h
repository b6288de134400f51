#pragma once

#include "app/activity/thinking/shared/Position.h"
#include "app/kit/PieceLayer.h"
#include "app/view/base/BaseGame.h"
#include "app/view/base/Notice.h"

namespace thinking
{

// A board on which the player and the computer set pieces by turns. It knows whose turn it is, listens to the
// player only in his, and lets the computer think for a second. What a piece does is the game's own rule.
class GameForTwo : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;

    // Empties the board. Its pieces lie on `field`, the first cell's corner at `corner`.
    void layOut(Grid grid, stage::Node& field, stage::Point corner = {});
    // Puts a piece there, without letting it fall.
    void put(Cell cell, Side side);
    void beginTurn(Side side);
    Side whoseTurn() const { return _turn; }
    bool canSet(Cell cell) const { return _isPlayerAsked && isAllowed(cell); } // whether the player may, now

    // --- What a game says about its rules.
    virtual stage::Ref<stage::Node> makePiece(Side side) const = 0; // positioned by its centre
    virtual bool isAllowed(Cell cell) const = 0;                    // for the player
    virtual Cell choose() const = 0;                                // for the computer
    // Called when the player has touched a cell that isn't allowed.
    virtual void refuse() { play(SoundManager::WRONG); }
    // Called when the side whose turn it is has set a piece. Begin the next turn, or end the game.
    virtual void onSet(Cell cell) = 0;

    Position _position{{}};
    stage::Ref<PieceLayer<stage::Node>> _pieces;

private:
    void onTapped(Cell cell);
    void makeMove(Cell cell);

    Side _turn = Side::NONE;
    bool _isPlayerAsked = false;
    stage::Ref<Notice> _thinking;
};

} // namespace thinking
