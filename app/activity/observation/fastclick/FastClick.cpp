#include "app/activity/observation/fastclick/Game.h"
#include "app/activity/observation/fastclick/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace fastclick
{

// A minute to pick flowers. The younger a flower, the more points it earns.
class FastClick : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x003863;
        scene({.background = "FastClick_bg",
               .boxes = {{}, timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .scenes = {{}, {.isPractice = true, .gainsToSolve = 10}, {}}});
    }

    void newRun() override { startClock(60); }

    // Only adds the points, because the board itself shows them where the flower was.
    void onUpdateScore(const Event& event) override { _score += event["score"].integer(); }

    void onTimeUp() override
    {
        content()->sounds.stopAll();
        endRun();
    }
};
const Registration<FastClick> REGISTRATION{"observation.fastclick.FastClick"};

} // namespace fastclick
