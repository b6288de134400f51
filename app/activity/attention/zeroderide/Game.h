#pragma once

#include "app/view/base/BaseGame.h"
#include "stage/physics/World.h"

namespace zeroderide
{

// A balloon, a ball that the finger can hold, and stacks of boxes that fall onto both. The game never ends;
// for the how-to-play it reports when a whole stack has left the screen.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;
    void stop() override { _ball->letGo(); }

private:
    stage::Ref<stage::Body> addThing(const char* picture, stage::Point place, stage::Body::Kind kind);
    stage::Point placeAbove(int boxCount) const;
    void dropBoxes();
    void removeFallen();
    void onTouch(const stage::Touch& touch);

    stage::World _world{steps(), {.gravity = {0, 300}}};
    stage::Ref<stage::Node> _things;
    stage::Ref<stage::Body> _ball;
    std::vector<stage::Ref<stage::Body>> _boxes;
};

} // namespace zeroderide
