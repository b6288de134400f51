#pragma once

#include "app/activity/observation/tilemaster/Umbrella.h"
#include "app/view/base/BaseGame.h"
#include "stage/controls/Scroller.h"

namespace tilemaster
{

// A beach full of umbrellas, which can be scrolled if it is long. Three of a kind, chosen one after the
// other, fly off, and the others fill the gaps.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;

private:
    void addUmbrella(int kind, float spin, double delay);
    void pick(Umbrella& umbrella);
    void launchChosen();
    void closeGaps();
    void rejectChoice();

    stage::Ref<stage::Scroller> _beach;
    stage::Ref<stage::Node> _flyingUmbrellas;
    std::vector<stage::Ref<Umbrella>> _chosenUmbrellas;
};

} // namespace tilemaster
