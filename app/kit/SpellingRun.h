#pragma once

#include "app/view/base/BaseActivity.h"

// Two minutes to spell words: five points for each letter of a right word, minus one for each letter of a
// wrong word.
class SpellingRun : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void newRun() override { startClock(120); }

    void onUpdateScore(const stage::Event& event) override
    {
        const int letterCount = event["score"].integer();
        addScore(event, 5 * letterCount, -letterCount);
    }
};
