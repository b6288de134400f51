#pragma once

#include "app/activity/memory/suitcase/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace suitcase
{

// A suitcase that comes down, is looked at, and goes when all things in it are judged.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;
    void init(int level) override;

private:
    void end(bool isRight);

    stage::Ref<PlayGround> _suitcase;
};

} // namespace suitcase
