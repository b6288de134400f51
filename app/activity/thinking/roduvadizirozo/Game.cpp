/*
 * Plays the rules on a board of 16 by 8 cells. A piece set by the base class arrives in
 * onPieceSet(), which changes the owners of the closed-in pieces in _position at once and lets
 * their cards turn over one after another. When the last card has turned, the game either reports
 * its result or goes on through nextTurn(), which skips a side that can't move. Hints are
 * translucent pieces on a layer of their own.
 */
#include "app/activity/thinking/roduvadizirozo/Game.h"

#include "app/activity/thinking/roduvadizirozo/Flanking.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"
#include "stage/display/Card.h"
#include "stage/display/Filter.h"
#include "stage/display/Image.h"
#include "stage/display/Quad.h"
#include "stage/display/SlicedImage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace roduvadizirozo
{

namespace
{

constexpr Grid GRID{{16, 8}, Game::CELL_SIZE};
constexpr float FRAME_WIDTH = 16;

constexpr float angleOf(Side side)
{
    // Half a turn shows the back of the card, which is the computer's red face; without a turn the
    // player's blue one is seen.
    return side == Side::PLAYER ? 0 : PI;
}

} // namespace

Ref<Node> Game::makePieceFor(const GameNode& node, Side side)
{
    const auto makeFace = [&node](const char* name)
    {
        const auto picture = make<Image>(node.texture(name));
        picture->alignPivot();
        return picture;
    };
    const auto piece = make<Card>(makeFace("ball_blue"), makeFace("ball_red"));
    piece->setTurn(angleOf(side));
    return piece;
}

void Game::initViews()
{
    constexpr Color SUNLIT = 0xA8F0FF, SHADED = 0x10307A; // laid over the blue cells
    _field = add<Node>();
    const auto frame =
        _field->add<SlicedImage>(texture("tile_frame"), Insets::all(FRAME_WIDTH),
                                 GRID.width() + 2 * FRAME_WIDTH, GRID.height() + 2 * FRAME_WIDTH);
    // The frame is wider than the grid by FRAME_WIDTH on each side, so it begins that far outside
    // and the grid keeps its corner at the origin of _field.
    frame->setPosition(-FRAME_WIDTH, -FRAME_WIDTH);
    frame->setFilter(Filter::shadow({.distance = 18, .alpha = 0.6f, .blur = 10}));
    _field->add<TiledImage>(texture("tile_board"), GRID.width(), GRID.height());
    const auto sunlight = _field->add<Quad>(GRID.width(), GRID.height());
    sunlight->setColors({SUNLIT, SUNLIT, SHADED, SHADED});
    sunlight->setCornerAlphas({0.5f, 0.1f, 0.1f, 0.45f});
    BaseDashBoard::fitBelow(*_field);
    _hints = _field->add<Node>();
    _hints->setTouchable(false);
    // Creates the thinking notice, which layOut() hides; so this has to run before the first
    // prepare(). Coming after _field, the notice also lies above the board.
    GameForTwo::initViews();
    _passNotice = add<Notice>("", Notice::Look{.color = WHITE, .padding = 30});
}

void Game::prepare(int)
{
    _passNotice->hide();
    _hints->removeChildren();
    layOut(GRID, *_field);
    // The middle is {8, 4}. The player gets {8, 4} and {7, 3}, the computer {7, 4} and {8, 3}, so
    // each side starts with two pieces on a diagonal.
    const Cell middle = {GRID.cols / 2, GRID.rows / 2};
    put(middle, Side::PLAYER);
    put(middle - Cell{1, 1}, Side::PLAYER);
    put(middle - Cell{1, 0}, Side::COMPUTER);
    put(middle - Cell{0, 1}, Side::COMPUTER);
}

bool Game::isAllowed(Cell cell) const
{
    // flankedPieces() doesn't look at the cell itself, so whether it is free has to be tested
    // here.
    return _position.isFree(cell) && !flankedPieces(_position, cell, Side::PLAYER).empty();
}

Cell Game::chooseComputerMove() const
{
    // chooseMove() needs at least one move. That holds because the computer's turn is begun only
    // after movesOf() has found one for it, in nextTurn() or, before a pass, in isDecided().
    return chooseMove(GRID, movesOf(_position, Side::COMPUTER), Stage::get().random());
}

void Game::startTurn(Side side)
{
    beginTurn(side);
    if (isInstruction() && side == Side::PLAYER)
        showHints();
}

void Game::refuseMove()
{
    constexpr double LOOK_TIME = 1.5;
    GameForTwo::refuseMove();
    // In the practice the hints have been there since the turn began, and must not fade away.
    if (isInstruction())
        return;
    showHints();
    // An earlier fade has left the layer at alpha 0, so it has to be made visible again first.
    _hints->setAlpha(1);
    _hints->tween(LOOK_TIME, {.alpha = 0, .ease = Ease::CUBIC_IN});
}

void Game::showHints()
{
    constexpr float HINT_ALPHA = 0.45f;
    _hints->removeChildren();
    for (int i = 0; i < GRID.size(); ++i)
        if (const Cell cell = GRID.cellOf(i); isAllowed(cell))
        {
            const auto hint = _hints->add(makePiece(Side::PLAYER));
            hint->setPosition(GRID.middleOf(cell));
            hint->setAlpha(HINT_ALPHA);
        }
}

void Game::onPieceSet(Cell cell)
{
    constexpr double FIRST_DELAY = 0.2, NEXT_DELAY = 0.05, LOOK_TIME = 0.3;
    _hints->removeChildren();
    double time = FIRST_DELAY;
    // The list is built once, before the first change to _position, so the pieces changed in the
    // loop can't alter which others are taken.
    for (const Cell flankedCell : flankedPieces(_position, cell, whoseTurn()))
    {
        _position.set(flankedCell, whoseTurn());
        turnOver(flankedCell, time);
        time += NEXT_DELAY;
    }
    raise(UPDATE_SCORE, pieceCounts());
    // Waits for the last card: with three pieces the delays are 0.2, 0.25 and 0.3, the last turn
    // ends at 0.6, and the game goes on at 0.65.
    time += LOOK_TIME;
    if (isDecided())
        raiseAfter(time, LEVEL_COMPLETE, result());
    else
        after(time, [this] { nextTurn(); });
}

void Game::turnOver(Cell cell, double delay)
{
    constexpr double TURN_TIME = 0.3;
    _pieces->at(cell)->tween(TURN_TIME, {.turn = angleOf(whoseTurn()), .ease = Ease::LINEAR, .delay = delay});
}

// Returns whether neither side can move, or the practice is won.
bool Game::isDecided() const
{
    constexpr int PRACTICE_GOAL = 10;
    // A full board needs no test of its own, as it leaves both lists empty.
    return (isInstruction() && _position.count(Side::PLAYER) >= PRACTICE_GOAL)
        || (movesOf(_position, Side::PLAYER).empty() && movesOf(_position, Side::COMPUTER).empty());
}

void Game::nextTurn()
{
    // The game isn't decided here, so if the opponent has no move, the side that has just moved
    // has one, and a pass can't lead to another pass at once.
    if (movesOf(_position, opponentOf(whoseTurn())).empty())
        pass();
    else
        startTurn(opponentOf(whoseTurn()));
}

// Lets the side that has just moved move again.
void Game::pass()
{
    constexpr double LOOK_TIME = 2;
    // The turn hasn't changed yet, so whoseTurn() is the side that moves again.
    _passNotice->setText(whoseTurn() == Side::PLAYER ? "No available moves\nYour turn"
                                                     : "No available moves\nAI's turn");
    _passNotice->appear();
    after(LOOK_TIME,
          [this]
          {
              _passNotice->hide();
              startTurn(whoseTurn());
          });
}

Json Game::result() const
{
    Json result = pieceCounts();
    // A draw such as 64 to 64 counts as won, and the practice can't be lost.
    const bool isWon = isInstruction() || result["player"].integer() >= result["enemy"].integer();
    result["result"] = isWon ? SUCCESS : FAIL;
    return result;
}

Json Game::pieceCounts() const
{
    return {{"player", _position.count(Side::PLAYER)}, {"enemy", _position.count(Side::COMPUTER)}};
}

} // namespace roduvadizirozo
