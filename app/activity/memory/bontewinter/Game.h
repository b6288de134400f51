#pragma once

#include "app/activity/memory/bontewinter/Planet.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Button.h"

namespace bontewinter
{

// A planet in the winter night, and keys to walk round it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;

private:
    stage::Ref<stage::Button> addKey(int quarterTurns, float x, float y);
};

} // namespace bontewinter
