#include "app/activity/space/physicstest/Game.h"
#include "app/activity/space/physicstest/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace physicstest
{

// A prototype: the player draws lines and lets a piggy roll over them. There are no points, and no end.
class PhysicsTest : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x003643;
        scene({.background = "alps",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0,
                   .playKeyY = Stage::get().height() - 150, // below the piggy's home
                   .scenes = {{.isPractice = true, .gainsToSolve = 1}, {}}});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = TIME_LIMIT;
    }

private:
    static constexpr int TIME_LIMIT = 100; // shown, not counted down
};
const Registration<PhysicsTest> REGISTRATION{"space.physicstest.PhysicsTest"};

} // namespace physicstest
