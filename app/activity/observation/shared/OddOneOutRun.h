#pragma once

#include "app/activity/observation/shared/OddOneOut.h"
#include "app/view/base/BaseActivity.h"

namespace observation
{

// One deal after the other until the time is up. Finding the odd piece earns points and raises the level.
class OddOneOutRun : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void onLevelComplete(const stage::Event& event) override
    {
        constexpr double LOOK_TIME = 1;
        _currLevel += addScore(event, 10, -5);
        nextLevel(LOOK_TIME, LOOK_TIME);
    }
};

} // namespace observation
