#include "app/activity/attention/vizazirizuv/Game.h"
#include "app/activity/attention/vizazirizuv/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vizazirizuv
{

// Ten levels of one river, each faster than the last, and three boats to get through them.
class VizaziRizuv : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x6369C7;
        scene({.tint = BG_COLOR,
               .boxes = {levelBox(NO_LEVELS), trialBox(NO_TRIALS), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
    }

    void onUpdateScore(const Event&) override { _score += CORRECT_SCORE; }

    // Doesn't call nextLevel(): the river doesn't stop, and after a crash the boat comes back by itself.
    void onLevelComplete(const Event& event) override
    {
        const bool isCrash = event["result"] == Game::FAIL;
        int& count = isCrash ? _currTrial : _currLevel;
        if (++count > (isCrash ? NO_TRIALS : NO_LEVELS))
            endRun();
        else if (isCrash)
            addScore(WRONG_SCORE);
        else
            play(SoundManager::CORRECT);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int NO_TRIALS = 3;
    static constexpr int CORRECT_SCORE = 2; // per tile
    static constexpr int WRONG_SCORE = -10;
};
const Registration<VizaziRizuv> REGISTRATION{"attention.vizazirizuv.VizaziRizuv"};

} // namespace vizazirizuv
