#pragma once

#include "app/activity/thinking/durudoroza/Maze.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace durudoroza
{

// The prey between the two beetles, in a maze of one straight way.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        const auto maze = _screenshot->add<Maze>(content());
        maze->build(::Maze(7, 1, stage::Stage::get().random()));
        maze->setX(stage::Stage::WIDTH / 2);
    }
};

} // namespace durudoroza
