#include "app/activity/imagination/missingblock/Game.h"
#include "app/activity/imagination/missingblock/Instruction.h"
#include "app/activity/imagination/missingblock/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace missingblock
{

// Five levels, each with one block more to find. Three faults end the run; after the last level, the trials
// left earn points.
class MissingBlock : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "wall",
               .boxes = {trialBox(NO_TRIALS), levelBox(Game::NO_LEVELS), scoreBox()},
               .paper = {.color = 0x004080}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void onUpdateScore(const Event& event) override
    {
        const int score = event["score"].integer();
        if (score != 0)
            addScore(score, placeOf(event));
        if (score <= 0)
        {
            if (++_currTrial > NO_TRIALS)
                endRun();
        }
        else if (event["covers"] == 0 && _currLevel == Game::NO_LEVELS)
            endRun({.bonuses = {LEVEL_SCORE * _currLevel, TRIAL_SCORE * (NO_TRIALS - _currTrial)}});
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
        {
            addScore(LEVEL_SCORE * _currLevel);
            ++_currLevel;
        }
        nextLevel();
    }

private:
    static constexpr int NO_TRIALS = 3;
    static constexpr int LEVEL_SCORE = 10; // times the level
    static constexpr int TRIAL_SCORE = 50; // for each trial left
};
const Registration<MissingBlock> REGISTRATION{"imagination.missingblock.MissingBlock"};

} // namespace missingblock
