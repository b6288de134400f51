/*
 * Plays deal after deal against a clock that is started once for each run, not for each level.
 */
#include "app/activity/memory/findtwins/Game.h"
#include "app/activity/memory/findtwins/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace findtwins
{

// As many deals as two minutes hold, each with one pair more, up to six.
class FindTwins : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "stable",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = 0xC9562B}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    void newRun() override { startClock(120); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event&) override
    {
        // The result is not looked at, since Game reports a deal only as won. The level has no
        // upper limit here; Game stops adding columns at six.
        ++_currLevel;
        nextLevel(1, 2);
    }
};
const Registration<FindTwins> REGISTRATION{"memory.findtwins.FindTwins"};

} // namespace findtwins
