#include "app/activity/attention/rarozuzi/Game.h"
#include "app/activity/attention/rarozuzi/Instruction.h"
#include "app/activity/attention/rarozuzi/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rarozuzi
{

// Three trials on a row of pillars that never ends. A trial ends when its time is up, or when the
// bunny falls or burns; the next trial goes on along the same row.
class RarozUzi : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color SKY_COLOR = 0x95D0F2;
        scene({.background = "RarozUzi_bg",
               .boxes = {trialBox(NO_TRIALS), timeBox(), scoreBox()},
               .paper = {.picture = "sky", .color = SKY_COLOR},
               .pauseColor = SKY_COLOR});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(TRIAL_TIME); }

    void onUpdateScore(const Event& event) override
    {
        if (event["type"] == "time")
            _remainedTime += event["time"].integer();
        else
            addScore(event["score"].integer());
    }

    void onTimeUp() override
    {
        play(SoundManager::FAIL);
        nextTrial();
    }

    void onLevelComplete(const Event&) override { nextTrial(); }

private:
    static constexpr int NO_TRIALS = 3;
    static constexpr int TRIAL_TIME = 20;

    void nextTrial()
    {
        if (_currTrial == NO_TRIALS)
            return endRun();
        ++_currTrial;
        startClock(TRIAL_TIME);
    }
};
const Registration<RarozUzi> REGISTRATION{"attention.rarozuzi.RarozUzi"};

} // namespace rarozuzi
