#include "app/activity/imagination/colormatch/Game.h"
#include "app/activity/imagination/colormatch/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace colormatch
{

// Ten levels on one clock; each second left after the last level is a point.
class ColorMatch : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "ColorMatch_bg",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x692586}});
        board<Game>();
        title<Title>();
        howToPlay({.level = 5, .scale = 0.75f, .playKeyY = 48});
    }

    void newRun() override { startClock(60); }

    void newLevel() override { play(SoundManager::SHUFFLE); }

    void onLevelComplete(const Event& event) override
    {
        addScore(event, 10, -5);
        if (_currLevel == NO_LEVELS)
            return endRun({.withSecondsLeft = true});
        ++_currLevel;
        nextLevel(LOOK_TIME, LOOK_TIME);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr double LOOK_TIME = 2; // for looking at the finished level
};
const Registration<ColorMatch> REGISTRATION{"imagination.colormatch.ColorMatch"};

} // namespace colormatch
