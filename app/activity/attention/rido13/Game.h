#pragma once

#include "app/activity/attention/rido13/Card.h"
#include "app/activity/attention/rido13/Table.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"
#include "stage/display/Shape.h"

#include <optional>

namespace rido13
{

// A pyramid of cards to clear, with the help of a stock that can be turned over as often as one likes. The
// game reports the `score` of each removal and of an emptied pyramid, which completes the level. The practice
// has a small pyramid, and a stock that needs no turning.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void addTray();
    void dealPyramid();
    int rowCount() const { return isInstruction() ? 3 : 7; }
    stage::Point placeInPyramid(int card) const;
    void tap(int card);
    void select(std::optional<int> card);
    void remove(const std::vector<int>& cards);
    void flyAway(Card& card, bool isToLeft);
    void finishPyramid();
    void turnStock();

    Table _table{{}, 0};
    std::vector<stage::Ref<Card>> _cards; // by their numbers in the deal
    std::optional<int> _selected;

    stage::Ref<stage::Node> _field; // takes no touches while cards are turned, or when the pyramid is gone
    stage::Ref<stage::Node> _tray, _cardLayer;
    stage::Ref<stage::Shape> _stockRing;
    stage::Ref<stage::Button> _dealKey;
    stage::Point _stockMiddle, _wasteMiddle;
};

} // namespace rido13
