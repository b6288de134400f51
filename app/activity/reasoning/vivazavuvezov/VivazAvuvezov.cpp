#include "app/activity/reasoning/vivazavuvezov/Instruction.h"
#include "app/activity/reasoning/vivazavuvezov/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vivazavuvezov
{

// A flight from planet to planet, without a time limit. The third comet that is hit ends the run.
class VivazAvuvezov : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "STARS1",
               .boxes = {trialBox(NO_TRIALS), levelBox(), scoreBox()},
               .paper = {.color = 0x12606C}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -10); }

    // Deals nothing: the board brings the next planet by itself.
    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
            ++_currLevel;
        else if (_currTrial == NO_TRIALS)
            endRun();
        else
            ++_currTrial;
    }

private:
    static constexpr int NO_TRIALS = 3;
};
const Registration<VivazAvuvezov> REGISTRATION{"reasoning.vivazavuvezov.VivazAvuvezov"};

} // namespace vivazavuvezov
