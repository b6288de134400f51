#include "app/activity/observation/lonelyghost/Game.h"
#include "app/activity/observation/lonelyghost/Title.h"
#include "app/activity/observation/shared/OddOneOutRun.h"

using namespace stage;

namespace lonelyghost
{

// A minute and a half to find, deal by deal, the ghost with a face of its own.
class LonelyGhost : public observation::OddOneOutRun
{
public:
    using OddOneOutRun::OddOneOutRun;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0xB47916;
        scene(
            {.background = "bg", .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .scenes = {{.isPractice = true}, {}}});
    }

    void newRun() override { startClock(90); }
};
const Registration<LonelyGhost> REGISTRATION{"observation.lonelyghost.LonelyGhost"};

} // namespace lonelyghost
