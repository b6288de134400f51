#pragma once

#include "app/activity/composition/addup/NumberCard.h"
#include "app/activity/composition/addup/ProblemCard.h"
#include "app/activity/composition/addup/Problems.h"
#include "app/view/base/BaseGame.h"

#include <memory>

namespace addup
{

// Two of the four cards have together as many fruits as the basket says. The game reports whether the
// player's choice is right, and a little later the end of the problem.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void select(NumberCard& card);
    void judge(NumberCard& card, NumberCard& other);
    void endProblem(bool isRight);

    std::unique_ptr<Problems> _problems;
    int _target = 0;
    NumberCard* _selected = nullptr;
    stage::Ref<ProblemCard> _basket;
    std::vector<stage::Ref<NumberCard>> _cards;
};

} // namespace addup
