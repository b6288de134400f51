#pragma once

#include "app/activity/attention/rovodozezeduv/Throw.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace rovodozezeduv
{

// One throw after another; a touch cuts the rope. It reports whether the basket caught the donut.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    bool isLanding() const override { return _throw->isCut() && _watching.isWaiting(); }

private:
    void checkThrow();

    Ring<stage::Ref<stage::Texture>> _donuts;
    Ring<int> _columns;
    stage::Ref<Throw> _throw;
    stage::Steps::Handle _watching;
};

} // namespace rovodozezeduv
