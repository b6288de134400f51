#pragma once

#include "app/activity/reasoning/dizivudevirazod/Post.h"
#include "app/activity/reasoning/dizivudevirazod/SeedBag.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"

namespace dizivudevirazod
{

// A bag of each seed on a post of its own, which stands behind the game's name.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr int SEED_COUNT = 8;
        constexpr float STEP = 150;
        const float groundY = stage::Stage::get().height() / 4;
        addBackground(-400);
        for (int seed = 0; seed < SEED_COUNT; ++seed)
        {
            const stage::Point place = {(seed + 0.5f) * STEP + (stage::Stage::WIDTH - SEED_COUNT * STEP) / 2,
                                        groundY};
            _scenery->add<Post>(content(), seed + 1)->setPosition(place);
            _scenery->add<SeedBag>(content(), seed)->setPosition(place);
        }
    }
};

} // namespace dizivudevirazod
