/*
 * Lays out eight nests once, then fills some of them with eggs for each level. prepare() draws the
 * values, builds the cards and sorts _candidates into the order of touching. onTouched() compares
 * each touched card with the front of that list and removes it when it matches, until the list is
 * empty and the level ends.
 */
#include "app/activity/thinking/zerirorudid/Game.h"

#include "app/kit/Grid.h"
#include "app/view/base/BaseDashBoard.h"
#include "app/view/base/RisingMark.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

#include <numeric>

using namespace stage;

namespace zerirorudid
{

namespace
{

constexpr GridSize NEST_GRID{4, 2};

// The grid has four columns and two rows and fills the screen below the dashboard, hence the shift
// down by BOARD_HEIGHT.
Point nestPosition(int index)
{
    const float height = (Stage::get().height() - BaseDashBoard::BOARD_HEIGHT) / NEST_GRID.rows;
    return Grid{NEST_GRID, Stage::WIDTH / NEST_GRID.cols, height}.middleOf(NEST_GRID.cellOf(index))
        + Point{0, BaseDashBoard::BOARD_HEIGHT};
}

} // namespace

void Game::initViews()
{
    for (int i = 0; i < NEST_GRID.size(); ++i)
    {
        const auto nest = add<Image>(texture("nest"));
        nest->alignPivot();
        nest->setPosition(nestPosition(i));
    }
    // A layer of its own, added after the nests: clearGame() can empty it and leave the nests in
    // place.
    _cards = add<Node>();
}

// An egg's colour, nest and time of arrival are random: they don't tell its place in the order.
void Game::prepare(int level)
{
    constexpr double LEAVE_TIME = 0.3, GROWTH_TIME = 1, DELAY_PER_EGG = 0.1;
    constexpr double READY_TIME = 0.3; // until the first eggs can be read
    const Order order = Order::of(level);
    Random& random = Stage::get().random();
    const auto eggTextures = random.choose(textures("thread_"), order.cardCount);
    std::vector<int> nestIndices(NEST_GRID.size());
    std::iota(nestIndices.begin(), nestIndices.end(), 0);
    nestIndices = random.choose(nestIndices, order.cardCount);
    _candidates = random.choose(order.possibleValues(), order.cardCount);

    // Old eggs must not be touched any more, since their values would be compared with the new
    // _candidates. They are removed when the fade ends, not inside this loop over the children.
    for (const auto& oldCard : _cards->children())
    {
        oldCard->setTouchable(false);
        oldCard->tween(LEAVE_TIME,
                       {.alpha = 0, .then = [&oldCard = *oldCard] { oldCard.removeFromParent(); }});
    }
    for (int i = 0; i < order.cardCount; ++i)
    {
        const auto card = _cards->add<Card>(content(), eggTextures[i], _candidates[i], order);
        card->setPosition(nestPosition(nestIndices[i]));
        card->setScale(0);
        card->tween(GROWTH_TIME, {.scale = 1, .ease = Ease::ELASTIC_OUT, .delay = DELAY_PER_EGG * i});
        card->onTouched([this, &card = *card] { onTouched(card); });
    }
    // Sorted only after the cards have taken their values, so that the order of arrival gives
    // nothing away.
    std::ranges::sort(_candidates, [&](int value, int other) { return order.isBefore(value, other); });
    // With three eggs this is 1.3 seconds; the last one starts at 0.2 and is grown at 1.2.
    movesFor(GROWTH_TIME + DELAY_PER_EGG * order.cardCount);
    arriveIn(READY_TIME);
}

void Game::onTouched(Card& card)
{
    constexpr float MARK_RISE = 100;
    // The list can't be empty here: each egg that still takes touches has its value in it. A wrong
    // touch changes neither the egg nor the list.
    const bool isCorrect = card.value() == _candidates.front();
    add<RisingMark>(make<Image>(texture(isCorrect ? "icon_correct" : "icon_wrong")), MARK_RISE)
        ->setPosition(card.position());
    if (isCorrect)
    {
        card.hatch();
        _candidates.erase(_candidates.begin());
    }
    // Reported before LEVEL_COMPLETE, so that the last touch is scored before the level ends.
    report(UPDATE_SCORE, isCorrect, card.position());
    if (_candidates.empty())
        raise(LEVEL_COMPLETE, {{"result", SUCCESS}});
}

} // namespace zerirorudid
