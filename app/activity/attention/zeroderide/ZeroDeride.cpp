#include "app/activity/attention/zeroderide/Game.h"
#include "app/activity/attention/zeroderide/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zeroderide
{

// A prototype: something to play with, without a clock, points or an end.
class ZeroDeride : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "ZeroDeride_bg",
               .boxes = {levelBox(5), {"MOVE", [] { return std::string("0"); }}, scoreBox()},
               .paper = {.color = 0x9DD8D7}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .scenes = {{}, {.isPractice = true}}});
    }
};
const Registration<ZeroDeride> REGISTRATION{"attention.zeroderide.ZeroDeride"};

} // namespace zeroderide
