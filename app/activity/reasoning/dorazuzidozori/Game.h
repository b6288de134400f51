#pragma once

#include "app/activity/reasoning/dorazuzidozori/Rack.h"
#include "app/activity/reasoning/dorazuzidozori/TestTube.h"
#include "app/view/base/BaseGame.h"

#include <optional>

namespace dorazuzidozori
{

// A rack of test tubes. A tap lifts the top sphere of a tube, the next tap drops it into another tube.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override;

private:
    void choose(int tubeIndex);
    void move(int from, int to);

    std::optional<Rack> _rack;
    std::vector<stage::Ref<TestTube>> _tubes;
    std::optional<int> _liftedFrom; // the tube whose top sphere is up
};

} // namespace dorazuzidozori
