/*
 * Alternates between the player's bushes and the fox's steps. Taps go to plant(), which changes
 * the wood and its picture together; the last bush due calls moveFox(), which ends the level or
 * allows one more bush after the walk. _bonusWalls is both the number of bushes due and the lock:
 * at zero, taps do nothing.
 */
#include "app/activity/space/rovuzevozavu/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace rovuzevozavu
{

namespace
{

constexpr int BONUS_WALLS = 3; // bushes to plant before the fox's first step

} // namespace

void Game::initViews()
{
    _playGround = add<PlayGround>(content());
    BaseDashBoard::fitBelow(*_playGround);
    _playGround->onTouch(
        [this](const Touch& touch)
        {
            // The touch is taken in the playground's own coordinates, so its fitted size and place
            // don't matter. Only the lifted finger plants, and only inside the field.
            if (const Cell cell = Wood::FIELD.cellAt(touch.in(*_playGround));
                touch.ended() && Wood::FIELD.contains(cell))
                plant(cell);
        });
    constexpr float BOTTOM_MARGIN = 8;
    _hint = add<Text>("", TextStyle{.size = 48, .hasShadow = true});
    _hint->setPosition(Stage::WIDTH / 2, Stage::get().height() - BOTTOM_MARGIN);
    _hint->setTouchable(false);
}

void Game::prepare(int level)
{
    play(SoundManager::SHUFFLE);
    _wood = Wood::deal(level, Stage::get().random());
    _playGround->show(*_wood);
    _hint->hide();
    _bonusWalls = 0;
}

void Game::init(int level)
{
    _bonusWalls = BONUS_WALLS;
    updateHint();
}

void Game::updateHint()
{
    _hint->setText("Place " + std::to_string(_bonusWalls)
                   + (_bonusWalls == 1 ? " More Bush" : " More Bushes"));
    // The pivot depends on the width of the text, so it is set again after each change.
    _hint->alignPivot(0.5f, 1);
    _hint->setVisible(_bonusWalls > 0);
}

void Game::plant(Cell cell)
{
    if (_bonusWalls == 0)
        return;
    // A refused cell uses up no bush.
    if (!_wood->isFree(cell))
        return play(SoundManager::WRONG);
    play(SoundManager::SELECT);
    _wood->plant(cell);
    _playGround->growBush(cell);
    --_bonusWalls;
    updateHint();
    if (_bonusWalls == 0)
        moveFox();
}

void Game::moveFox()
{
    // No step means that no exit can be reached without crossing a bush: the fox is trapped, and
    // the result goes out at once, as there is no walk to wait for.
    const auto step = _wood->nextStep();
    if (!step)
    {
        report(UPDATE_SCORE, true);
        return raise(LEVEL_COMPLETE, true);
    }
    _wood->move(*step);
    _playGround->moveFox(*step);
    if (!_wood->hasEscaped())
    {
        // The next bush is allowed only when the walk is over, so the fox never gets a second step
        // while it is still moving.
        after(PlayGround::STEP_TIME, [this] { _bonusWalls = 1; });
        return;
    }
    reportAfter(PlayGround::STEP_TIME, UPDATE_SCORE, false);
    raiseAfter(PlayGround::STEP_TIME, LEVEL_COMPLETE, false);
}

} // namespace rovuzevozavu
