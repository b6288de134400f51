#pragma once

#include "app/activity/attention/rido13/Deal.h"

#include <set>
#include <vector>

namespace rido13
{

// The rules: a pyramid in which each row of cards covers part of the row above, a stock and a waste pile, all
// face up. A card is identified by its number in the deal.
class Table
{
public:
    Table(const Deal& deal, int rowCount);

    // Returns whether no other card lies on `card`.
    bool isFree(int card) const;
    // A king may be removed by itself, other cards in pairs whose values add up to 13.
    bool isKing(int card) const { return _values[card] == KING; }
    bool isPair(int card, int other) const { return _values[card] + _values[other] == KING; }
    void remove(int card);
    // Returns whether the pyramid is gone; other cards may be left.
    bool isCleared() const { return _pyramid.empty(); }

    // Lays the top card of the stock onto the waste, or all of the waste back when the stock is empty.
    void turnStock();

    // Piles, the top card last.
    const std::vector<int>& stock() const { return _stock; }
    const std::vector<int>& waste() const { return _waste; }

    // Rows and columns of the pyramid are counted from 0.
    static int rowOf(int card);
    static int columnOf(int card) { return card - pyramidSize(rowOf(card)); }
    static int pyramidSize(int rowCount) { return rowCount * (rowCount + 1) / 2; }

private:
    std::vector<int> _values;
    std::set<int> _pyramid;
    std::vector<int> _stock, _waste;
};

} // namespace rido13
