#pragma once

#include "app/activity/space/rizuzaviridezo/Bridge.h"
#include "app/activity/space/rizuzaviridezo/Street.h"
#include "app/kit/Actor.h"
#include "app/view/base/BaseGame.h"

namespace rizuzaviridezo
{

// An acrobat on a row of roofs. While the finger is down a ladder grows beside him; when it is lifted, the
// ladder becomes a bridge, and he runs to its end, wherever that is. Reports the length of each bridge that
// led to a roof; a fall completes the level.
class Game : public BaseGame
{
public:
    explicit Game(stage::Ref<GameContent> content);

protected:
    void initViews() override;
    void initControllers() override;
    void prepare(int level) override;
    void init(int level) override { _awaitsFinger = true; }

private:
    void addHouses();
    void raiseBridge();
    void takeBridgeBack();
    void crossBridge();
    void land(int roofCount);
    void fall();

    Street _street;
    stage::Ref<stage::Node> _row; // of houses, bridges and the acrobat; it scrolls
    stage::Ref<Actor> _hero;
    stage::Ref<Bridge> _bridge; // null except while it grows
    int _houseCount = 0;
    bool _awaitsFinger = false;
};

} // namespace rizuzaviridezo
