#include "app/activity/attention/shared/SwipeRun.h"
#include "app/activity/attention/zuredariduv/Game.h"
#include "app/activity/attention/zuredariduv/Title.h"

using namespace stage;

namespace zuredariduv
{

// The player swipes the way the middle fish of a flock faces, whatever the others do.
class ZuredarIduv : public attention::SwipeRun
{
public:
    using SwipeRun::SwipeRun;

protected:
    void initView() override
    {
        scene({.background = "bg2",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x27AAE1}});
        board<Game>();
        title<Title>();
        howToPlay({.scenes = {{}, {.isPractice = true}, {.level = 1}}});
    }
};
const Registration<ZuredarIduv> REGISTRATION{"attention.zuredariduv.ZuredarIduv"};

} // namespace zuredariduv
