/*
 * Runs a spelling board: prepare() sets up a fresh letter queue and pile, then init() starts
 * pouring balls that take their letters from that queue. Taps go through choose(), which keeps the
 * chosen balls in order, and judge() ends a choice.
 */
#include "app/kit/SpellingGame.h"

#include "app/kit/Chosen.h"
#include "app/kit/Dictionary.h"
#include "app/kit/PileFrame.h"
#include "stage/display/TiledImage.h"

using namespace stage;

Rect SpellingGame::box() const
{
    constexpr float WALL_WIDTH = PileFrame::THICKNESS;
    // With a strip of 80 and a bar of 16, the box ends 96 above the lower edge.
    return {WALL_WIDTH, 0, Stage::WIDTH - 2 * WALL_WIDTH, Stage::get().height() - STRIP_HEIGHT - WALL_WIDTH};
}

void SpellingGame::initViews()
{
    _pileLayer = add<Node>();
    _strip = add<Node>();
    _strip->setY(Stage::get().height() - STRIP_HEIGHT);
    _strip->add<TiledImage>(texture("texture_board"), Stage::WIDTH, STRIP_HEIGHT);
}

void SpellingGame::prepare(int)
{
    clearGame();
    _letterQueue.emplace(shared<Dictionary>().shuffledWords());
    _pile = _pileLayer->add<Pile>(box(), 2 * _ballRadius);
    _pile->onTapped([this](Node& ball) { choose(static_cast<LetterBall&>(ball)); });
}

void SpellingGame::init(int)
{
    constexpr double CREATION_TIME = 0.2;
    _pile->pour(CREATION_TIME, _maxBalls,
                [this]
                {
                    const auto ball = makeBall(_letterQueue->nextLetter());
                    _pile->drop(ball)->addCircle(_ballRadius, Pile::BOUNCY);
                });
}

void SpellingGame::clearGame()
{
    _chosenBalls.clear();
    _pileLayer->removeChildren();
}

void SpellingGame::choose(LetterBall& ball)
{
    play(SoundManager::SELECT);
    // Erasing nothing means that the ball wasn't chosen yet; otherwise this tap takes it back.
    const bool isChosen = std::erase(_chosenBalls, &ball) == 0;
    if (isChosen)
        _chosenBalls.emplace_back(&ball);
    setChosen(ball, isChosen);
    onChoice();
}

std::string SpellingGame::chosenWord() const
{
    std::string word;
    for (const auto& ball : _chosenBalls)
        word += ball->letter();
    return word;
}

void SpellingGame::clearChoice()
{
    for (const auto& ball : std::exchange(_chosenBalls, {}))
        setChosen(*ball, false);
}

void SpellingGame::judge(bool isRight)
{
    // Copied because clearChoice() empties the list, while the balls are still needed for popping
    // and for the score. The balls of a wrong word stay in the pile.
    const auto judgedBalls = _chosenBalls;
    clearChoice();
    if (isRight)
        for (const auto& ball : judgedBalls)
            _pile->pop(*ball);
    play(isRight ? SoundManager::CORRECT : SoundManager::WRONG);
    raise(UPDATE_SCORE,
          {{"result", isRight ? SUCCESS : FAIL}, {"score", static_cast<int>(judgedBalls.size())}});
}
