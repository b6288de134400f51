/*
 * Runs an endless chain of cards through delayed calls: init() sends the first card away,
 * dropNextCard() brings the next one, and answer() judges it and schedules another drop. The flag
 * _isAsking opens when a card has landed and closes with the first answer, so a card is judged
 * once at most. The chain breaks when the game is over or, in the instruction, after one answer.
 */
#include "app/activity/memory/samesymbol/Game.h"

#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"

using namespace stage;

namespace samesymbol
{

namespace
{

constexpr float KEY_SIZE = 256, KEY_MARGIN = 92;
constexpr double MOVE_TIME = 0.5;

} // namespace

void Game::initViews()
{
    _cards = add<Node>();
    _yesKey = addKey("YES", 0xF5F08F, KEY_MARGIN, true);
    _noKey = addKey("NO", 0xFBB254, Stage::WIDTH - KEY_MARGIN - KEY_SIZE, false);
}

Ref<Button> Game::addKey(const char* caption, Color color, float x, bool saysSame)
{
    constexpr float FREE_AREA_TOP = BaseDashBoard::BOARD_HEIGHT;
    const auto key = add<Button>(KEY_SIZE, KEY_SIZE, color);
    key->add<Image>(texture("inlay"))->setTouchable(false);
    key->setCaption(caption, {.size = 72, .color = SHADE});
    key->setPosition(x, FREE_AREA_TOP + (Stage::get().height() - FREE_AREA_TOP - KEY_SIZE) / 2);
    // The handler is kept by the key itself, so it captures a plain reference instead of another
    // Ref to the key.
    key->onTriggered([this, &key = *key, saysSame] { answer(key, saysSame); });
    return key;
}

Ref<SymbolCard> Game::addCard(int symbol)
{
    const auto card = _cards->add<SymbolCard>(content(), symbol);
    card->setPosition(Stage::WIDTH / 2, Stage::get().height() / 2);
    return card;
}

void Game::prepare(int)
{
    _cards->removeChildren();
    _yesKey->hide();
    _noKey->hide();
    _isAsking = false;
    // Restarting goes back to symbol 0, but the random steps carry on where they were.
    _card = addCard(_order.restart());
}

// Shows the first card, which asks for no answer.
void Game::init(int)
{
    constexpr double LOOK_TIME = 1;
    _card->tween(MOVE_TIME, {.x = -SymbolCard::SIZE, .alpha = 0, .delay = LOOK_TIME});
    after(LOOK_TIME + MOVE_TIME, [this] { dropNextCard(); });
}

void Game::dropNextCard()
{
    // The clock may have run out since this call was scheduled.
    if (isOver())
        return;
    // The old symbol has to be read before _card is replaced. The first card is still in _cards
    // here, faded out, while later ones have been removed by answer().
    _previousSymbol = _card->symbol();
    _card->removeFromParent();
    _card = addCard(_order.next());
    // addCard() has put the card in its final place, which is remembered as the target before the
    // card is moved above the screen.
    const float y = _card->y();
    _card->setY(-SymbolCard::SIZE);
    _card->setAlpha(0);
    _card->tween(MOVE_TIME,
                 {.y = y,
                  .alpha = 1,
                  .then = [this]
                  {
                      play(SoundManager::SHUFFLE);
                      _yesKey->appear();
                      _noKey->appear();
                      _isAsking = true;
                  }});
}

void Game::answer(const Button& key, bool saysSame)
{
    constexpr double LOOK_TIME = 0.5, NEXT_CARD_DELAY = 0.5;
    // Ignores touches while a card is falling or leaving, and a second key after the first.
    if (!std::exchange(_isAsking, false))
        return;
    const bool areSame = _card->symbol() == _previousSymbol;
    // NO is right as well if the symbols differ: false == false.
    const bool isRight = saysSame == areSame;

    add<RisingMark>(make<Image>(texture(isRight ? "icon_correct" : "icon_wrong")))
        ->setPosition(Stage::WIDTH / 2, Stage::get().height() / 2);
    // The card leaves towards the correct answer's key.
    _card->tween(MOVE_TIME,
                 {.x = areSame ? -SymbolCard::SIZE : Stage::WIDTH + SymbolCard::SIZE,
                  .alpha = 0,
                  .delay = LOOK_TIME,
                  .then = [this] { _cards->removeChildren(); }});
    if (isInstruction())
        raiseAfter(LOOK_TIME + MOVE_TIME, LEVEL_COMPLETE, isRight);
    else
        after(LOOK_TIME + MOVE_TIME + NEXT_CARD_DELAY, [this] { dropNextCard(); });
    // The next card starts to drop 1.5 seconds after the answer, but the score changes at once, at
    // the key that was touched.
    report(UPDATE_SCORE, isRight, key.bounds().center());
}

} // namespace samesymbol
