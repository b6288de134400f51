#pragma once

#include "app/activity/observation/shared/OddOneOut.h"
#include "app/view/base/BaseActivity.h"

namespace observation
{

// One deal after the other on one clock. Whoever finds the odd piece gets points and goes up a level.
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
