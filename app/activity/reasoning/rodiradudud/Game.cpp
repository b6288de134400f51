/*
 * Leads a round from the arrival of a clock to the result. prepare() arranges the key rows, slides
 * in a new clock and then has it show a pattern. A key press passes its sign to the clock, and
 * once all seats are taken, submit() runs from the submit key, or by itself in the instructions.
 * It reveals the answers and reports the score and the end of the level, timed by what the clock
 * returns.
 */
#include "app/activity/reasoning/rodiradudud/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

using namespace stage;

namespace rodiradudud
{

namespace
{

constexpr double SLIDE_TIME = 0.5;
constexpr double LOOK_TIME = 1; // for the player to see all answers

constexpr float CLOCK_X = Stage::WIDTH / 4;
constexpr float KEYS_X = Stage::WIDTH * 3 / 4;
constexpr float KEY_DISTANCE = 150;

} // namespace

void Game::initViews()
{
    // Both rows are built once; arrangeRows() shows as many as the level needs.
    constexpr int COLOR_COUNT = 2;
    for (int color = 0; color < COLOR_COUNT; ++color)
        addKeyRow(color);

    _submit = add<Button>(texture("icon_submit"));
    _submit->alignPivot(0.5f, 1);
    _submit->setPosition(KEYS_X, Stage::get().height() - 20);
    _submit->hide();
    _submit->onTriggered([this] { submit(); });
}

void Game::addKeyRow(int color)
{
    const auto row = add<Node>();
    for (int shape = 0; shape < shapeCount(); ++shape)
    {
        const Sign sign{shape, color};
        const auto key = row->add<Button>(texture("plate"));
        key->alignPivot();
        key->setX(KEY_DISTANCE * static_cast<float>(shape));
        const auto symbol = key->add<Symbol>(*content(), sign);
        // The key's pivot is its middle, so the symbol sits in the centre of the plate.
        symbol->setPosition(key->pivot());
        symbol->setScale(Symbol::SCALE_ON_KEY);
        key->onTriggered([this, sign, &key = *key] { placeSign(sign, key); });
    }
    // Comes after the keys have been added, since the middle of the row depends on them.
    row->alignPivot();
    _rows.push_back(row);
}

int Game::shapeCount() const
{
    return static_cast<int>(textures("symbol_").size());
}

void Game::prepare(int level)
{
    _submit->hide();
    arrangeRows(Pattern::colorCount(level));
    bringClock();
    // The signs wait until the clock has arrived. The pattern is only made then, from the level
    // captured here.
    after(SLIDE_TIME,
          [this, level]
          {
              play(SoundManager::SHUFFLE);
              _clock->show(Pattern(level, shapeCount(), Stage::get().random()));
          });
    // Slide and signs together take 0.5 + 0.6 = 1.1 seconds.
    arriveIn(SLIDE_TIME + Clock::SHOW_TIME);
}

void Game::arrangeRows(int shownRowCount)
{
    const float middleY = (BaseDashBoard::BOARD_HEIGHT + _submit->bounds().top()) / 2;
    for (int i = 0; i < static_cast<int>(_rows.size()); ++i)
    {
        // Centres the shown rows between the dashboard and the submit key: one row has offset 0,
        // two rows have -75 and 75.
        _rows[i]->setPosition(KEYS_X, middleY + KEY_DISTANCE * (i - (shownRowCount - 1) / 2.f));
        _rows[i]->setVisible(i < shownRowCount);
    }
}

// A new clock comes from above while the previous one leaves below.
void Game::bringClock()
{
    const float height = Stage::get().height(), top = BaseDashBoard::BOARD_HEIGHT;
    // This clock left the stage a round ago but is still a child of the game, so it has to go
    // before _previousClock is overwritten.
    if (_previousClock)
        _previousClock->removeFromParent();
    _previousClock = std::exchange(_clock, add<Clock>(content()));
    // The position is that of the clock's centre, so a full height above the edge hides it
    // entirely.
    _clock->setPosition(CLOCK_X, -_clock->height());
    _clock->tween(SLIDE_TIME, {.y = top + (height - top) / 2});
    if (_previousClock)
        _previousClock->tween(SLIDE_TIME, {.y = height + _previousClock->height()});
}

void Game::clearGame()
{
    _clock->removeFromParent();
    // With no current clock, the next bringClock() has none to slide out.
    _clock = nullptr;
}

void Game::placeSign(Sign sign, const Button& key)
{
    // The sign starts at the middle of its key, converted to stage coordinates as the clock
    // expects.
    if (!_clock->placeSign(sign, key.toStage(key.pivot())))
        return play(SoundManager::WRONG);
    play(SoundManager::SHUFFLE);
    if (!_clock->isFull())
        return;
    if (isInstruction())
        submit();
    else
        _submit->appear();
}

void Game::submit()
{
    // Keeps the signs as they are while the answers appear.
    setTouchable(false);
    _submit->hide();
    raise(STOP_TIMER);
    const double revealTime = _clock->reveal();
    // isCorrect() is evaluated now, and only the report waits. With three seats the score comes
    // after 1.3 seconds and the end of the level after 2.3.
    reportAfter(revealTime, UPDATE_SCORE, _clock->isCorrect());
    raiseAfter(revealTime + LOOK_TIME, LEVEL_COMPLETE, _clock->isCorrect());
}

} // namespace rodiradudud
