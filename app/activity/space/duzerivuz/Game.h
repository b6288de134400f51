#pragma once

#include "app/activity/space/duzerivuz/PlayGround.h"
#include "app/view/base/BaseGame.h"

namespace duzerivuz
{

// Saucers come in from the right, one of them is chosen, and they leave to the left.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void onChosen(bool isRight);

    stage::Ref<PlayGround> _playGround;
};

} // namespace duzerivuz
