#include "app/activity/thinking/zizazuvavu/Game.h"
#include "app/activity/thinking/zizazuvavu/Puzzles.h"
#include "app/activity/thinking/zizazuvavu/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zizazuvavu
{

// Three fields, each larger than the one before and with more time. The seconds left become points.
class ZizaZuvavu : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "works",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x003643}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .captionY = 0});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(60, 30, 120));
    }

    void onLevelComplete(const Event&) override { winLevel(100 * _currLevel, NO_LEVELS); }
};
const Registration<ZizaZuvavu> REGISTRATION{"thinking.zizazuvavu.ZizaZuvavu"};

} // namespace zizazuvavu
