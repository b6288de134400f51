/*
 * Passes the turn between player and computer. beginTurn() either opens the board to touches or
 * lets the computer move after a pause; both ways lead to makeMove(), which sets the piece and
 * hands over to onPieceSet(), where the derived game begins the next turn.
 */
#include "app/activity/thinking/shared/GameForTwo.h"

#include "stage/Stage.h"
#include "stage/display/Clip.h"

using namespace stage;

namespace thinking
{

// The notice stands at the lower edge, so that the player sees the board and can think, too.
void GameForTwo::initViews()
{
    constexpr float NOTICE_PADDING = 14;
    const auto dots = make<Clip>(textures("thinking_"));
    dots->setSize(48, 48);
    _thinkingNotice = add<Notice>(
        "thinking", Notice::Look{.color = WHITE, .size = 36, .padding = NOTICE_PADDING, .sideNode = dots});
    _thinkingNotice->setY(Stage::get().height() - _thinkingNotice->height() / 2);
}

void GameForTwo::layOut(Grid grid, Node& field, Point corner)
{
    // Until beginTurn() is called no side has the turn and touches are ignored.
    _turn = Side::NONE;
    _awaitsPlayer = false;
    _thinkingNotice->hide();
    _position = Position(grid);
    if (_pieces)
        _pieces->removeFromParent();
    _pieces = field.add<PieceLayer<Node>>(grid);
    _pieces->setPosition(corner);
    _pieces->onTapped([this](Cell cell) { onTapped(cell); });
}

void GameForTwo::put(Cell cell, Side side)
{
    _position.set(cell, side);
    _pieces->put(cell, makePiece(side));
}

void GameForTwo::beginTurn(Side side)
{
    constexpr double THOUGHT_TIME = 1;
    _turn = side;
    _awaitsPlayer = side == Side::PLAYER;
    if (_awaitsPlayer)
        return;
    _thinkingNotice->appear();
    // The move is chosen right away and just carried out later. The position can't change through
    // touches meanwhile, since _awaitsPlayer is false.
    after(THOUGHT_TIME,
          [this, cell = chooseComputerMove()]
          {
              _thinkingNotice->hide();
              makeMove(cell);
          });
}

void GameForTwo::onTapped(Cell cell)
{
    if (!_awaitsPlayer)
        return;
    if (!isAllowed(cell))
        return refuseMove();
    // Has to be cleared before the move: onPieceSet() may begin the player's next turn, and
    // clearing it afterwards would lock the board.
    _awaitsPlayer = false;
    makeMove(cell);
}

void GameForTwo::makeMove(Cell cell)
{
    constexpr float HELD_SCALE = 1.5f;
    constexpr double FALL_TIME = 0.2;
    play(SoundManager::SELECT);
    // The piece must be in _position and in its layer before onPieceSet() applies the rules. The
    // fall is mere show and doesn't hold them up.
    put(cell, _turn);
    Node& piece = *_pieces->at(cell);
    piece.setScale(HELD_SCALE);
    piece.tween(FALL_TIME, {.scale = 1, .ease = Ease::QUAD_IN});
    onPieceSet(cell);
}

} // namespace thinking
