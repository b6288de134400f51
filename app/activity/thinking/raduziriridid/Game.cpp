/*
 * Runs one level at a time: prepare() provides a pyramid with one floor more than the level
 * number, pressKey() edits the selected stone, and judgeAnswers() checks the lowest floor once
 * every stone there has text. Right stones are revealed and drop out of later checks, while wrong
 * ones stay open for another try. When none is wrong, the level ends after the last result has had
 * its time.
 */
#include "app/activity/thinking/raduziriridid/Game.h"

#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace raduziriridid
{

void Game::initViews()
{
    constexpr float MARGIN = 20;
    const auto keys = add<NumberBoard>(content(), [this](char key) { pressKey(key); });
    _doneKey = add<Button>(texture("icon_submit"));
    const float top = (Stage::get().height() - keys->height() - MARGIN - _doneKey->height()) / 2;
    keys->setPosition(Stage::WIDTH - keys->width() - MARGIN, top);
    _doneKey->setPosition(keys->x() + (keys->width() - _doneKey->width()) / 2, top + keys->height() + MARGIN);
    _doneKey->onTriggered([this] { judgeAnswers(); });
}

void Game::prepare(int level)
{
    constexpr float LEFT = 40, SAND_HEIGHT = 64; // to the left of the pyramid, and below it
    _doneKey->hide();
    _resultsShownUntil = 0;
    // Level 2 after level 1 finds two floors and keeps them; a restart at level 1, or a repeat of
    // level 2 with its three floors, builds a new pyramid.
    const bool keepsPyramid = _pyramid && _pyramid->floorCount() == level;
    if (!keepsPyramid)
    {
        clearGame();
        _pyramid = add<Pyramid>(content());
        _pyramid->setPosition(LEFT,
                              Stage::get().height() - SAND_HEIGHT - Pyramid::MAX_FLOORS * Block::HEIGHT);
    }
    while (_pyramid->floorCount() <= level)
        _pyramid->addFloor();
    arriveIn(Pyramid::RISE_TIME);
}

void Game::clearGame()
{
    if (_pyramid)
        _pyramid->removeFromParent();
    _pyramid = nullptr;
}

void Game::pressKey(char key)
{
    Block* const block = _pyramid->selectedBlock();
    const auto text = block ? textAfter(block->writing(), key) : std::nullopt;
    play(text ? SoundManager::SELECT : SoundManager::BEEP);
    if (!text)
        return;
    block->write(*text);
    // Decided anew after each accepted key, so deleting the last digit of a stone hides the key
    // again.
    _doneKey->setVisible(
        std::ranges::none_of(_pyramid->blocks(), [](const auto& each) { return each->writing().empty(); }));
}

// Reports the results one after the other. A player who has a number wrong can correct it meanwhile.
void Game::judgeAnswers()
{
    constexpr double RESULT_INTERVAL = 0.5;
    const double now = Stage::get().now();
    // With three results at 0, 0.5 and 1 second, a second submission after 0.4 seconds starts its
    // own at 1.5, which is 1.1 seconds from then.
    double delay = std::max(0., _resultsShownUntil - now); // the previous results come first
    bool isComplete = true;
    for (const auto& block : _pyramid->blocks())
    {
        if (!block->isBlank())
            continue;
        const bool isRight = block->isRight();
        isComplete &= isRight;
        if (isRight)
            _pyramid->reveal(*block);
        reportAfter(delay, UPDATE_SCORE, isRight, block->toStage({Block::WIDTH / 2, Block::HEIGHT / 2}));
        delay += RESULT_INTERVAL;
    }
    _resultsShownUntil = now + delay;
    if (!isComplete)
        return;
    setTouchable(false);
    _doneKey->hide();
    if (_pyramid->floorCount() == Pyramid::MAX_FLOORS) // the seconds left will become points
        raise(STOP_TIMER);
    raiseAfter(delay, LEVEL_COMPLETE, true);
}

} // namespace raduziriridid
