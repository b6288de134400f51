/*
 * Shows one word at a time on the strip and compares it with the letters of the chosen bubbles. A
 * right choice brings the next word; after a wrong one the word stays.
 */
#include "app/activity/observation/popwords2/Game.h"

#include "stage/Stage.h"

#include <algorithm>

using namespace stage;

namespace popwords2
{

namespace
{

constexpr double REPLACE_TIME = 0.5;

} // namespace

Ref<LetterBall> Game::makeBall(const Ref<Texture>& picture, char letter)
{
    return make<LetterBall>(picture, BALL_RADIUS, letter, TextStyle{.size = 48, .color = 0xFFFF00});
}

void Game::prepare(int level)
{
    SpellingGame::prepare(level);
    // Emptying the member also keeps `sendWordAway()` from animating the removed block when
    // `init()` shows the first word.
    if (_wordBlock)
        std::exchange(_wordBlock, nullptr)->removeFromParent();
}

void Game::init(int level)
{
    SpellingGame::init(level);
    showNextWord();
}

void Game::onChoice()
{
    const std::string chosenLetters = chosenWord(), &word = _wordBlock->name();
    if (chosenLetters.size() < word.size())
        return;
    // Order is free, but repeated letters count: for BALL, LLAB is right and BALB is wrong.
    const bool isRight = std::ranges::is_permutation(chosenLetters, word);
    judge(isRight);
    if (isRight)
        showNextWord();
}

void Game::showNextWord()
{
    // Has to run before `_wordBlock` is replaced, as it works on the old block.
    sendWordAway();
    _wordBlock = _strip->add<observation::WordBlock>(texture("texture_block"), nextWord(),
                                                     TextStyle{.size = 48, .color = BLACK});
    _wordBlock->setPosition(Stage::WIDTH + _wordBlock->width(), STRIP_HEIGHT / 2);
    _wordBlock->tween(REPLACE_TIME, {.x = Stage::WIDTH / 2});
}

void Game::sendWordAway()
{
    if (!_wordBlock)
        return;
    _wordBlock->tween(REPLACE_TIME, {.x = -_wordBlock->width(), .then = [&word = *_wordBlock] {
                                         word.removeFromParent();
                                     }});
}

} // namespace popwords2
