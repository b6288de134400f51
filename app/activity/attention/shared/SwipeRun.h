#pragma once

#include "app/view/base/BaseActivity.h"

namespace attention
{

// A minute in which one school of fish after another asks for a swipe.
class SwipeRun : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    // Seconds between the end of a deal and the next deal.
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
