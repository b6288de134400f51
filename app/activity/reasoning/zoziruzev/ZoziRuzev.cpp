/*
 * Ties the board, the title and the clock together into an activity. The board's events drive it:
 * a verdict changes the score, and a completed level brings the next deal, until the time runs
 * out.
 */
#include "app/activity/reasoning/zoziruzev/Game.h"
#include "app/activity/reasoning/zoziruzev/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zoziruzev
{

// The player looks for the genuine painting, deal by deal, for 90 seconds.
class ZoziRuzev : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg_tile",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x7E2439}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f});
    }

    void newRun() override { startClock(TIME_LIMIT); }

    void onUpdateScore(const Event& event) override { addScore(event, 20, -5); }

    // The event's result isn't looked at: a wrong choice leads on to the next deal, too.
    void onLevelComplete(const Event&) override
    {
        ++_currLevel;
        nextLevel();
    }

private:
    static constexpr int TIME_LIMIT = 90;
};
const Registration<ZoziRuzev> REGISTRATION{"reasoning.zoziruzev.ZoziRuzev"};

} // namespace zoziruzev
