#include "app/activity/reasoning/dorazuzidozori/Game.h"
#include "app/activity/reasoning/dorazuzidozori/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace dorazuzidozori
{

// Five racks of test tubes, each with a clock of its own. Seconds left earn points.
class DorazuzIdozori : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x730B11}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(30, 30, 120));
    }

    void onLevelComplete(const Event&) override { winLevel(CORRECT_SCORE, NO_LEVELS); }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int CORRECT_SCORE = 100;
};
const Registration<DorazuzIdozori> REGISTRATION{"reasoning.dorazuzidozori.DorazuzIdozori"};

} // namespace dorazuzidozori
