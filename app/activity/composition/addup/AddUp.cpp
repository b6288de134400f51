/*
 * Sets up the addition game and runs it against a single 90-second clock: the board's score events
 * feed the score, and its level events bring the next problem.
 */
#include "app/activity/composition/addup/Game.h"
#include "app/activity/composition/addup/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace addup
{

// As many problems as 90 seconds allow.
class AddUp : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .shade = {0.1f, 0.3f, 0.1f, 0.3f},
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x3E4A1D},
               .pauseColor = WHITE});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f});
    }

    void newRun() override { startClock(90); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    // The result in the event is ignored: a wrong choice leads to the next problem too, and no
    // highest level ends the run here.
    void onLevelComplete(const Event&) override
    {
        ++_currLevel;
        nextLevel();
    }
};
const Registration<AddUp> REGISTRATION{"composition.addup.AddUp"};

} // namespace addup
