#include "app/activity/space/dozaderidura/Game.h"
#include "app/activity/space/dozaderidura/Instruction.h"
#include "app/activity/space/dozaderidura/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace dozaderidura
{

// Ten levels, no clock. The third failure ends the run; each trial left after the last level is a bonus.
class DoZaderiDura : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "main_bg",
               .shade = {0.75f, 0.75f, 0.75f, 0.75f},
               .boxes = {trialBox(NO_TRIALS, " / "), levelBox(MAX_LEVELS, " / "), scoreBox()},
               .paper = {.picture = "main_bg", .color = 0x1D6450}});
        const auto game = board<Game>();
        game->addAt(*Game::makeNight(*game), 0);
        title<Title>();
        instruction<Instruction>();
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
        {
            _score += event["score"].integer(); // without addScore(): the board has shown these points
            addScore(10);
            if (_currLevel == MAX_LEVELS)
                return endRun({.bonuses = {TRIAL_SCORE * (NO_TRIALS - _currTrial)}, .lookTime = 1});
            ++_currLevel;
        }
        else
        {
            addScore(-5);
            if (_currTrial == NO_TRIALS)
                return endRun();
            ++_currTrial;
        }
        nextLevel(1, 1);
    }

private:
    static constexpr int NO_TRIALS = 3;
    static constexpr int MAX_LEVELS = 10;
    static constexpr int TRIAL_SCORE = 10; // for each trial left
};
const Registration<DoZaderiDura> REGISTRATION{"space.dozaderidura.DoZaderiDura"};

} // namespace dozaderidura
