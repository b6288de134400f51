/*
 * Keeps the score and the progress of a run. For each flower given, Game raises an event that
 * changes the score, may use up a trial and may end the run. A later event reports the end of the
 * garden and leads to the next level.
 */
#include "app/activity/memory/feedingbee/Game.h"
#include "app/activity/memory/feedingbee/Instruction.h"
#include "app/activity/memory/feedingbee/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace feedingbee
{

// Ten gardens, each with one bee more. Three mistakes end the run; after the last level, the trials
// left earn points.
class FeedingBee : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "garden",
               .boxes = {trialBox(NO_TRIALS), levelBox(NO_LEVELS), scoreBox()},
               .paper = {.color = 0x008000}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void onUpdateScore(const Event& event) override
    {
        const bool isRight = event["result"] == Game::SUCCESS;
        addScore(isRight ? 10 : -10);
        // Only a mistake raises `_currTrial`, and the run ends when it passes 3. If it is 2 after
        // the last level, the bonus is 50 * (3 - 2) = 50.
        if (!isRight && ++_currTrial > NO_TRIALS)
            endRun();
        else if (isRight && event["flowersLeft"] == 0 && _currLevel == NO_LEVELS)
            endRun({.bonuses = {TRIAL_SCORE * (NO_TRIALS - _currTrial)}});
    }

    void onLevelComplete(const Event& event) override
    {
        // Adds 1 after a success and 0 after a failure, so a failed garden keeps its level number.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int NO_TRIALS = 3;
    static constexpr int TRIAL_SCORE = 50; // for each trial left
};
const Registration<FeedingBee> REGISTRATION{"memory.feedingbee.FeedingBee"};

} // namespace feedingbee
