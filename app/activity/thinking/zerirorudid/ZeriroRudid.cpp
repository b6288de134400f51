/*
 * Runs the egg game: sets up the scene, starts one clock of 90 seconds for each run and passes the
 * touches on with 10 and -5 points. No level is the last here, so onLevelComplete() just goes on
 * to the next.
 */
#include "app/activity/thinking/zerirorudid/Game.h"
#include "app/activity/thinking/zerirorudid/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zerirorudid
{

// As many levels as a minute and a half allows.
class ZeriroRudid : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x692586;
        scene({.background = "ZeriroRudid_bg",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .captionY = 0, .scenes = {{.isPractice = true}, {}}});
    }

    void newRun() override { startClock(TIME_LIMIT); }
    void newLevel() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event&) override
    {
        // Leaves time to see the last chick, whose hop ends 1.35 seconds after the touch.
        constexpr double LOOK_TIME = 2;
        ++_currLevel;
        nextLevel(LOOK_TIME);
    }

private:
    static constexpr int TIME_LIMIT = 90;
};
const Registration<ZeriroRudid> REGISTRATION{"thinking.zerirorudid.ZeriroRudid"};

} // namespace zerirorudid
