#pragma once

#include "app/activity/attention/rovodozezeduv/Throw.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace rovodozezeduv
{

// A donut on a rope in each deal; a touch cuts the rope. The game reports whether the basket caught it.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    bool isLanding() const override { return _throw->isCut() && _throwChecks.isWaiting(); }

private:
    void checkThrow();

    Ring<stage::Ref<stage::Texture>> _donuts;
    Ring<int> _basketColumns;
    stage::Ref<Throw> _throw;
    stage::Steps::Handle _throwChecks;
};

} // namespace rovodozezeduv
