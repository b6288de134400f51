#pragma once

#include "app/activity/observation/differences/Goal.h"
#include "app/activity/observation/differences/Pair.h"
#include "app/kit/Ring.h"
#include "app/view/base/BaseGame.h"

namespace differences
{

// Two pictures. The player touches what differs, in either of them. Every find and every miss is reported,
// the last find as the end of the level.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initVariables() override;
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void onFound(int thingIndex);
    void onMissed(stage::Point place);

    Ring<std::string> _scenes;
    int _differenceCount = 0;
    int _foundCount = 0;

    stage::Ref<stage::Node> _pairLayer;
    stage::Ref<Pair> _pair;
    stage::Ref<Goal> _foundRings;
};

} // namespace differences
