#include "app/activity/thinking/durudoroza/Game.h"
#include "app/activity/thinking/durudoroza/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace durudoroza
{

// As many races as two minutes allow. A lost race is run again, in a new maze.
class DurudoRoza : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "yard",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x767812}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60});
    }

    void newRun() override { startClock(120); }

    void onUpdateScore(const Event& event) override { addScore(event, 0, -1); }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1;
        _currLevel += addScore(event, 50, -10);
        nextLevel(LOOK_TIME);
    }
};
const Registration<DurudoRoza> REGISTRATION{"thinking.durudoroza.DurudoRoza"};

} // namespace durudoroza
