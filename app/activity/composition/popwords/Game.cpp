/*
 * Runs the word side of a ball pit: shows the chosen letters, and lets the player submit or clear
 * them. onChoice() brings the word and the keys in line with the choice; both keys, a new level
 * and the timer after a wrong word lead there. A wrong word stays in view for a second, unless the
 * choice changes first.
 */
#include "app/activity/composition/popwords/Game.h"

#include "app/kit/Dictionary.h"
#include "app/kit/PileFrame.h"
#include "app/model/UpperCase.h"
#include "stage/display/Image.h"

using namespace stage;

namespace popwords
{

namespace
{

constexpr float KEY_HEIGHT = 64;
constexpr std::size_t MIN_WORD_LENGTH = 3;

} // namespace

Ref<LetterBall> Game::makeBall(const GameNode& game, char letter, int number)
{
    constexpr Color ITEM_COLORS[] = {0xFFF68C, 0xF9A871, 0x7DCDF1, 0xCDE29E, 0xF099C1, 0xDCC699};
    constexpr Color RIM_COLORS[] = {0xFFA800, 0xF4501C, 0x0C86E0, 0x54AC18, 0xDC2C9C, 0xA8521C};
    // Colours repeat after six balls: number 7 gets the second pair, 0xF9A871 with the rim
    // 0xF4501C.
    const int colorIndex = number % static_cast<int>(std::size(ITEM_COLORS));
    const auto ball = make<LetterBall>(game.texture("ball_texture"), BALL_RADIUS, letter,
                                       TextStyle{.size = 60, .color = BLACK}, ITEM_COLORS[colorIndex]);
    const auto addLayer = [&](const char* picture, int index)
    {
        const auto layer = make<Image>(game.texture(picture));
        layer->alignPivot();
        ball->addAt(*layer, index);
        return layer;
    };
    addLayer("ball_rim", 1)->setTint(RIM_COLORS[colorIndex]);
    const auto shine = addLayer("ball_shine", 2); // doesn't turn when the ball rolls
    // Cancels the ball's turn: when the ball is at 0.5, the layer is set to -0.5.
    shine->steps().everyFrame([&ball = *ball, &shine = *shine](double)
                              { shine.setRotation(-ball.rotation()); });
    return ball;
}

void Game::initViews()
{
    constexpr float WORD_WIDTH = 512;
    SpellingGame::initViews();
    const auto frame = add<PileFrame>(content(), box());
    frame->setTouchable(false);

    const auto wordField = _strip->add<Node>();
    wordField->add<Shape>()->rect({0, 0, WORD_WIDTH, KEY_HEIGHT}, {.color = BLACK, .alpha = 0.5f},
                                  Radii::all(14));
    wordField->setPosition(64, (STRIP_HEIGHT - KEY_HEIGHT) / 2);
    _word = wordField->add<Text>("",
                                 TextStyle{.size = 48,
                                           .width = WORD_WIDTH,
                                           .height = KEY_HEIGHT,
                                           .align = Align::CENTER,
                                           .alignY = AlignY::MIDDLE,
                                           .shrinksToFit = true});
    // The word field ends at 576; the keys span 672 to 928 and 992 to 1248.
    _submit = addKey(672, 0x77942B, "SUBMIT", "icon_submit");
    _clear = addKey(992, 0xD9471F, "CLEAR", "icon_clear");
}

Ref<Button> Game::addKey(float x, Color color, const char* caption, const char* icon)
{
    const auto key = _strip->add<Button>(256.f, KEY_HEIGHT, color);
    key->setPosition(x, (STRIP_HEIGHT - KEY_HEIGHT) / 2);
    key->setCaption(caption, {.size = 36});
    key->setIcon(texture(icon));
    return key;
}

void Game::initControllers()
{
    _submit->onTriggered([this] { submit(); });
    _clear->onTriggered(
        [this]
        {
            clearChoice();
            onChoice();
        });
}

void Game::prepare(int level)
{
    SpellingGame::prepare(level);
    _noBalls = 0;
    // Also stops a word removal left over from the level before.
    onChoice();
}

void Game::onChoice()
{
    // Otherwise the old timer could cut the next wrong word short: with one refused at 0 s and
    // another at 0.8 s, the second would stay red for 0.2 s instead of a second.
    _wordRemoval.cancel();
    const std::string word = chosenWord();
    _word->setText(upperCase(word));
    _word->setColor(WHITE);
    _submit->setEnabled(word.size() >= MIN_WORD_LENGTH);
    _clear->setEnabled(!word.empty());
}

void Game::submit()
{
    constexpr Color WRONG_COLOR = 0xFF8F7A;
    constexpr double LOOK_TIME = 1;
    const bool isWord = shared<Dictionary>().knows(chosenWord());
    judge(isWord);
    if (isWord)
        return onChoice();
    // The word stays in view, so the key is locked against judging it twice. onChoice() frees it
    // again.
    _submit->setEnabled(false);
    _word->setColor(WRONG_COLOR);
    _wordRemoval = after(LOOK_TIME, [this] { onChoice(); });
}

} // namespace popwords
