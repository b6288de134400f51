#pragma once

#include "app/activity/memory/findtwins/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace findtwins
{

// Two rows of cards, which come down face up and turn face down two seconds later.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void init(int level) override;

private:
    void liftCards();

    stage::Ref<PlayGround> _cards;
};

} // namespace findtwins
