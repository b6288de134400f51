/*
 * Plays one problem after another: prepare() fills the basket and the cards and slides them in,
 * select() collects two different cards, judge() compares their sum with the target, and
 * endProblem() clears the board. _selected carries the first choice from one touch to the next and
 * is null when no card is waiting. The score event goes out at once, the level event after the
 * pause and the slides.
 */
#include "app/activity/composition/addup/Game.h"

#include "app/kit/Chosen.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"

using namespace stage;

namespace addup
{

namespace
{

constexpr float BASKET_X = 310;
constexpr float CARD_X = 770, CARD_DISTANCE = 320;
constexpr float OFFSCREEN_DISTANCE = 400; // far enough even in the practice, which is scaled down
constexpr double SLIDE_TIME = 0.5;
constexpr double CARD_DELAY = 0.05; // from one card to the next
constexpr double LOOK_TIME = 0.8;   // before the basket and the cards leave

// Two columns: cards 0 and 2 stand at 770, cards 1 and 3 at 1090.
float cardX(int i)
{
    return CARD_X + CARD_DISTANCE * static_cast<float>(i % 2);
}

} // namespace

void Game::initViews()
{
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    const float boardHeight = Stage::get().height() - TOP;
    _problems = std::make_unique<Problems>(Stage::get().random());
    for (int i = 0; i < static_cast<int>(Problem().values.size()); ++i)
    {
        const auto card = _cards.emplace_back(add<NumberCard>(content()));
        card->setY(TOP + boardHeight * (i < 2 ? 0.25f : 0.75f));
        card->onSelected([this, &card = *card] { select(card); });
    }
    _basket = add<ProblemCard>(content());
    _basket->setY(TOP + boardHeight / 2);
}

void Game::prepare(int level)
{
    const Problem problem = _problems->next();
    _target = problem.target;
    _selected = nullptr;
    _basket->setValue(_target);
    _basket->setX(-OFFSCREEN_DISTANCE);
    _basket->tween(SLIDE_TIME, {.x = BASKET_X});
    for (int i = 0; i < static_cast<int>(_cards.size()); ++i)
    {
        NumberCard& card = *_cards[i];
        card.update(problem.values[i], level);
        setChosen(card, false);
        card.setX(Stage::WIDTH + OFFSCREEN_DISTANCE);
        card.tween(SLIDE_TIME, {.x = cardX(i), .delay = CARD_DELAY * i});
    }
    arriveIn(0); // quick players can answer while the cards still move
}

// The second touch decides: on another card the pair is judged, on the same card the choice is
// undone.
void Game::select(NumberCard& card)
{
    play(SoundManager::SELECT);
    if (_selected && _selected != &card)
        return judge(card, *std::exchange(_selected, nullptr));
    _selected = _selected ? nullptr : &card;
    setChosen(card, _selected != nullptr);
}

void Game::judge(NumberCard& card, NumberCard& other)
{
    constexpr float MARK_HEIGHT = 100;
    const bool isRight = card.value() + other.value() == _target;
    // Without this, a third card could be selected while the marks are shown.
    setTouchable(false);
    setChosen(other, false);
    for (NumberCard* const judgedCard : {&card, &other}) // each card gets its own mark, which leaves with it
        judgedCard
            ->add<RisingMark>(make<Image>(texture(isRight ? "icon_correct" : "icon_wrong")), MARK_HEIGHT)
            ->setPosition(judgedCard->pivot());
    report(UPDATE_SCORE, isRight);
    endProblem(isRight);
}

void Game::endProblem(bool isRight)
{
    if (isInstruction() && isRight) // the answer stays in view
        return raiseAfter(LOOK_TIME, LEVEL_COMPLETE, true);
    _basket->tween(SLIDE_TIME, {.x = -OFFSCREEN_DISTANCE, .delay = LOOK_TIME});
    double delay = LOOK_TIME;
    for (const auto& card : _cards)
    {
        card->tween(SLIDE_TIME, {.x = Stage::WIDTH + OFFSCREEN_DISTANCE, .delay = delay});
        delay += CARD_DELAY;
    }
    // After four cards, delay is 0.8 + 4 * 0.05 = 1.0, so the event comes at 1.5 seconds, just
    // after the last card, which starts at 0.95 and is off screen at 1.45.
    raiseAfter(delay + SLIDE_TIME, LEVEL_COMPLETE, isRight);
}

} // namespace addup
