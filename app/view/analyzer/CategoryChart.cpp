/*
 * Places the level columns once, and the rows of names on top of them as they are added. A row's
 * number is its index in `_nameCards`, which pin() turns into a height, while the score gives the
 * distance from the left. Callers add their rows first and then call highlight(), which passes the
 * row count to the columns.
 */
#include "app/view/analyzer/CategoryChart.h"

#include "app/model/LMS.h"
#include "app/view/analyzer/NextStep.h"
#include "app/view/analyzer/Page.h"

#include <algorithm>

using namespace stage;

namespace analyzer
{

CategoryChart::CategoryChart()
{
    setTouchable(false);
    for (int level = 0; level <= LAST_LEVEL; ++level)
    {
        // Node::add must be named in full, since this class's own add() hides it.
        const auto card = Node::add<LevelCard>(level);
        card->setX(LevelCard::SYMBOL_WIDTH * static_cast<float>(level));
        _levelCards.push_back(card);
    }
}

void CategoryChart::add(const std::string& label, double score)
{
    const auto card = Node::add<NameCard>();
    card->setName(label);
    _nameCards.push_back(card);
    pin(static_cast<int>(_nameCards.size()) - 1, score);
}

void CategoryChart::pin(int row, double score)
{
    constexpr float UNITS_PER_POINT = LevelCard::SYMBOL_WIDTH / 10; // stage units per point of score
    constexpr float MAX_X = Page::WIDTH - 2 * Page::LEFT;
    NameCard& card = *_nameCards[row];
    card.update(card.name(), score <= 50 ? Align::LEFT : Align::RIGHT);
    // Ten points are as wide as one column, so a score of 75 lies 7.5 columns from the left. The
    // added 0.5 puts the card at the middle of its row.
    card.setPosition(std::min(std::floor(UNITS_PER_POINT * static_cast<float>(score)), MAX_X),
                     LevelCard::FIRST_ROW_Y + LevelCard::ROW_HEIGHT * (static_cast<float>(row) + 0.5f));
}

void CategoryChart::reset()
{
    for (const auto& card : _nameCards)
        card->removeFromParent();
    _nameCards.clear();
}

void CategoryChart::highlight(int level)
{
    const int rowCount = static_cast<int>(_nameCards.size());
    // Clears all columns first, so that just one ends up highlighted, and gives each the same row
    // count.
    for (const auto& card : _levelCards)
        card->setHighlighted(false, rowCount);
    _levelCards[level]->setHighlighted(true, rowCount);
    // Name cards were added after the ten columns, so they still lie above this one. `_levelCards`
    // keeps its order by level, whatever the order of drawing.
    _levelCards[level]->setIndex(LAST_LEVEL); // above the other columns, so that its shadow falls on them
}

void CategoryChart::update(const std::string& label, double score)
{
    const auto card = std::ranges::find(_nameCards, label, [](const auto& each) { return each->name(); });
    // An unknown name moves no row, but the level is still brought up to date.
    if (card != _nameCards.end())
        pin(static_cast<int>(card - _nameCards.begin()), score);
    highlight(levelOf(LMS::getInstance().db()["bpi"].number()));
}

float CategoryChart::contentHeight() const
{
    return LevelCard::FIRST_ROW_Y + LevelCard::ROW_HEIGHT * static_cast<float>(_nameCards.size());
}

} // namespace analyzer
