#include "app/activity/thinking/dodadodido/Game.h"

#include "app/activity/thinking/dodadodido/FiveInARow.h"
#include "app/kit/Chosen.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace dodadodido
{

void Game::initViews()
{
    const float roomHeight = Stage::get().height() - BaseDashBoard::BOARD_HEIGHT;
    _field = add<PlayGround>(content(),
                             GridSize{static_cast<int>(Stage::WIDTH / PlayGround::TILE_SIZE),
                                      static_cast<int>(roomHeight / PlayGround::TILE_SIZE)});
    BaseDashBoard::fitBelow(*_field);
    _field->onTouch([this](const Touch& touch) { aim(touch); });
    GameForTwo::initViews();
    _winnerNotice = add<Notice>("");
}

void Game::prepare(int)
{
    _winnerNotice->hide();
    const Grid& crossings = _field->crossings();
    layOut(crossings, *_field, PlayGround::GRID_CORNER);
    if (!isInstruction())
        return;
    const Cell middle = {crossings.cols / 2, crossings.rows / 2};
    for (const int i : {-1, 0, 1})
    {
        put(middle + Cell{-i, i}, Side::PLAYER);
        put(middle + Cell{-2, i}, Side::COMPUTER);
    }
}

// Lights up the lines that meet at the touched crossing, which the fingertip hides, until the touch ends.
void Game::aim(const Touch& touch)
{
    const Cell crossing = _field->crossings().cellAt(touch.in(*_field) - PlayGround::GRID_CORNER);
    const bool isAimed = !touch.ended() && !touch.cancelled() && canPlayerSet(crossing);
    _field->lightLines(isAimed ? std::optional(crossing) : std::nullopt);
}

Cell Game::chooseComputerMove() const
{
    return chooseCrossing(_position);
}

void Game::onPieceSet(Cell crossing)
{
    constexpr double LOOK_TIME = 0.5;
    if (const auto five = fiveThrough(_position, crossing); !five.empty())
    {
        for (const Cell cell : five)
            setChosen(*_pieces->at(cell), true);
        const bool isWon = whoseTurn() == Side::PLAYER;
        return finish(isWon ? SUCCESS : FAIL, isWon ? "You win!" : "AI wins!", five[2]);
    }
    if (_position.count(Side::NONE) == 0)
        return finish(DRAW, "You and AI draw!", crossing);
    after(LOOK_TIME, [this] { beginTurn(opponentOf(whoseTurn())); });
}

// Shows the words in the half of the board without the decisive stones. In the practice they are always at
// the left, since a key appears at the right. Points rise from the words.
void Game::finish(const char* result, const char* words, Cell decisiveCell)
{
    const bool isAtLeft = decisiveCell.col < _field->crossings().cols / 2;
    _winnerNotice->setText(words);
    _winnerNotice->setX(Stage::WIDTH * (isAtLeft && !isInstruction() ? 0.75f : 0.25f));
    _winnerNotice->appear();
    const double lookTime = isInstruction() ? 1 : 0; // shows a lost practice before the new deal
    raiseAfter(lookTime, LEVEL_COMPLETE,
               {{"result", result},
                {"noDols", _position.count(Side::PLAYER)},
                {"x", _winnerNotice->x()},
                {"y", _winnerNotice->y()}});
}

} // namespace dodadodido
