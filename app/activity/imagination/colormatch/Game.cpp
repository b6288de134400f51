/*
 * Deals the creatures of a level and judges the player's choices. prepare() gets the labels,
 * counts the right ones and scatters the cards over a grid; each card then calls judge() when it
 * is chosen. The count in _rightCardsLeft decides whether a right choice goes on or wins.
 */
#include "app/activity/imagination/colormatch/Game.h"

#include "app/kit/Grid.h"
#include "app/view/base/BaseDashBoard.h"
#include "stage/Stage.h"

#include <algorithm>
#include <numeric>

using namespace stage;

namespace colormatch
{

void Game::prepare(int level)
{
    constexpr int COLS = 4, ROWS = 2;
    constexpr float TOP = BaseDashBoard::BOARD_HEIGHT;
    constexpr double DELAY = 0.1; // from one card to the next

    removeChildren();
    Random& random = Stage::get().random();
    const auto labels = labelsOf(level, random);
    _rightCardsLeft = static_cast<int>(std::ranges::count_if(labels, &Label::isRight));

    const Grid grid{COLS, ROWS, Stage::WIDTH / COLS, (Stage::get().height() - TOP) / ROWS};
    std::vector<int> cellIndices(grid.size());
    std::iota(cellIndices.begin(), cellIndices.end(), 0);
    // The labels come with the right ones first, so without this shuffle their places would give
    // them away. The 8 cells also suffice for the 6 labels of the last levels.
    random.shuffle(cellIndices);
    for (std::size_t i = 0; i < labels.size(); ++i)
        addCard(labels[i], grid.middleOf(grid.cellOf(cellIndices[i])) + Point{0, TOP},
                DELAY * static_cast<double>(i));
}

void Game::addCard(Label label, Point place, double delay)
{
    constexpr double GROWTH_TIME = 1;
    const auto card = add<Card>(content(), label);
    card->setPosition(place);
    card->setScale(0.1f);
    card->tween(GROWTH_TIME, {.scale = 1, .ease = Ease::ELASTIC_OUT, .delay = delay});
    // The last of 6 cards starts after 0.5 seconds and is fully grown after 1.5.
    movesFor(delay + GROWTH_TIME);
    // Captures a plain reference, since a Ref held by the card's own listener would keep the card
    // alive.
    card->onTriggered([this, &card = *card] { judge(card); });
}

void Game::judge(Card& card)
{
    card.reveal();
    // A wrong card skips the countdown. With 2 right cards, the first lowers the count to 1 and
    // play goes on; the second lowers it to 0 and falls through to the report of a win.
    if (card.isRight() && --_rightCardsLeft > 0)
        return play(SoundManager::SELECT);
    if (!isInstruction())
        shrinkCards();
    report(LEVEL_COMPLETE, card.isRight(), toStage(card.position()));
}

void Game::shrinkCards()
{
    // Together 1.7 seconds, which fits into the 2 seconds that the activity leaves for looking at
    // the level.
    constexpr double LOOK_TIME = 1.4, SHRINK_TIME = 0.3;
    for (const auto& card : children())
        card->tween(SHRINK_TIME, {.scale = 0, .ease = Ease::QUAD_IN, .delay = LOOK_TIME});
}

} // namespace colormatch
