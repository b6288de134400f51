#pragma once

#include "app/activity/memory/suitcase/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace suitcase
{

// A suitcase comes down, the player puts its things back, and it leaves when all of them are judged.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void init(int level) override;

private:
    void endLevel(bool isRight);

    stage::Ref<PlayGround> _suitcase;
};

} // namespace suitcase
