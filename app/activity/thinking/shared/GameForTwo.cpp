#include "app/activity/thinking/shared/GameForTwo.h"

#include "stage/Stage.h"
#include "stage/display/Clip.h"

using namespace stage;

namespace thinking
{

// The sign stands at the lower edge: the player wants to see the board and think, too.
void GameForTwo::initViews()
{
    constexpr float AIR = 14;
    const auto dots = make<Clip>(textures("thinking_"));
    dots->setSize(48, 48);
    _thinking = add<Notice>("thinking", Notice::Look{.color = WHITE, .size = 36, .air = AIR, .beside = dots});
    _thinking->setY(Stage::get().height() - _thinking->height() / 2);
}

void GameForTwo::layOut(Grid grid, Node& field, Point corner)
{
    _turn = Side::NONE;
    _isPlayerAsked = false;
    _thinking->hide();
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
    _isPlayerAsked = side == Side::PLAYER;
    if (_isPlayerAsked)
        return;
    _thinking->appear();
    after(THOUGHT_TIME,
          [this, cell = choose()]
          {
              _thinking->hide();
              makeMove(cell);
          });
}

void GameForTwo::onTapped(Cell cell)
{
    if (!_isPlayerAsked)
        return;
    if (!isAllowed(cell))
        return refuse();
    _isPlayerAsked = false;
    makeMove(cell);
}

void GameForTwo::makeMove(Cell cell)
{
    constexpr float HELD_SCALE = 1.5f;
    constexpr double FALL_TIME = 0.2;
    play(SoundManager::SELECT);
    put(cell, _turn);
    Node& piece = *_pieces->at(cell);
    piece.setScale(HELD_SCALE);
    piece.tween(FALL_TIME, {.scale = 1, .ease = Ease::QUAD_IN});
    onSet(cell);
}

} // namespace thinking
