#pragma once

#include "app/view/base/BaseActivity.h"

namespace attention
{

// A minute of schools to answer with a swipe, one after the other.
class SwipeRun : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    // Seconds that an answered school stays in view.
    virtual double lookTime() const { return 0.5; }

    void newRun() override { startClock(60); }

    void onUpdateScore(const stage::Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const stage::Event& event) override
    {
        _currLevel += event["result"] == BaseGame::SUCCESS;
        nextLevel(lookTime());
    }
};

} // namespace attention
