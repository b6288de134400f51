#pragma once

#include "app/view/base/BaseActivity.h"

// Two minutes to spell words: five points for each letter of a right one, a point off for each of a wrong
// one.
class SpellingRun : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void newRun() override { startClock(120); }

    void onUpdateScore(const stage::Event& event) override
    {
        const int letters = event["score"].integer();
        addScore(event, 5 * letters, -letters);
    }
};
