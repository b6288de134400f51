#pragma once

#include "app/activity/imagination/colormatch/Card.h"
#include "app/view/base/BaseGame.h"

namespace colormatch
{

// A few creatures, each labelled with the name of a color. The level is won when all creatures that are
// labelled with their own color are found, and lost with the first wrong choice.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;

private:
    void addCard(Label label, stage::Point place, double delay);
    void judge(Card& card);
    void shrinkCards();

    int _rightCardsLeft = 0;
};

} // namespace colormatch
