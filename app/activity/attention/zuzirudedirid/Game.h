#pragma once

#include "app/activity/attention/shared/RoadGame.h"

namespace zuzirudedirid
{

// The truck clears the road of rocks; road blocks are to be left alone.
class Game : public attention::RoadGame
{
public:
    explicit Game(stage::Ref<GameContent> content)
        : RoadGame(std::move(content),
                   {.vehicle = "truck_",
                    .topSpeed = 12,
                    .framesPerSecond = 30,
                    .hasRoadBlocks = true,
                    .mountainTint = 0xC4DDA1})
    {
    }

protected:
    void prepare(int level) override
    {
        RoadGame::prepare(level);
        brake();
    }
};

} // namespace zuzirudedirid
