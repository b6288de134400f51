/*
 * Tracks which card numbers are in the pyramid, the stock and the waste. A card is in one of them
 * at most, and in none once removed.
 */
#include "app/activity/attention/rido13/Table.h"

namespace rido13
{

Table::Table(const Deal& deal, int rowCount)
{
    for (const std::string& card : deal)
        _values.push_back(valueOf(card));
    for (int card = 0; card < pyramidSize(rowCount); ++card)
        _pyramid.insert(card);
    // The deal lists the stock from its top down, so it is read backwards to put the top card
    // last.
    for (int card = static_cast<int>(deal.size()) - 1; card >= pyramidSize(rowCount); --card)
        _stock.push_back(card);
}

int Table::rowOf(int card)
{
    int row = 0;
    while (pyramidSize(row + 1) <= card)
        ++row;
    return row;
}

bool Table::isFree(int card) const
{
    if (_pyramid.contains(card))
    {
        // Card 1 in row 1 is covered by cards 3 and 4. Below the last row these numbers aren't in
        // the pyramid, so its cards are free.
        const int cardBelow = card + rowOf(card) + 1;
        return !_pyramid.contains(cardBelow) && !_pyramid.contains(cardBelow + 1);
    }
    const auto isOnTop = [card](const std::vector<int>& pile)
    { return !pile.empty() && pile.back() == card; };
    return isOnTop(_stock) || isOnTop(_waste);
}

void Table::remove(int card)
{
    _pyramid.erase(card);
    std::erase(_stock, card);
    std::erase(_waste, card);
}

void Table::turnStock()
{
    if (_stock.empty())
    {
        // Reversed, so the card that was turned first is on top again.
        _stock.assign(_waste.rbegin(), _waste.rend());
        _waste.clear();
        return;
    }
    _waste.push_back(_stock.back());
    _stock.pop_back();
}

} // namespace rido13
