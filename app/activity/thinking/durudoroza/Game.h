#pragma once

#include "app/activity/thinking/durudoroza/Maze.h"
#include "app/activity/thinking/durudoroza/Navigator.h"
#include "app/view/base/BaseGame.h"

namespace durudoroza
{

// A maze that can turn while the beetles race in it, and the keys that steer the red beetle.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override;
    void prepare(int level) override;
    void init(int level) override;

private:
    void onMove(Direction way);

    stage::Ref<Maze> _maze;
    stage::Ref<stage::Image> _sun;
    stage::Ref<Navigator> _navigator;
    stage::Steps::Handle _next; // the move that waits until the beetle has taken its step
};

} // namespace durudoroza
