#pragma once

#include "app/activity/thinking/zerirorudid/Card.h"
#include "app/view/base/BaseGame.h"

namespace zerirorudid
{

// Eggs in some of eight nests, to be touched in the order of their numbers or letters. Reports each touch,
// and the level's end with the last egg.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void clearGame() override { _cards->removeChildren(); }

private:
    void onTouched(Card& card);

    stage::Ref<stage::Node> _cards;
    std::vector<int> _candidates; // values still to be touched, the next one first
};

} // namespace zerirorudid
