#include "app/activity/attention/zuzirudedirid/Game.h"
#include "app/activity/attention/zuzirudedirid/Instruction.h"
#include "app/activity/attention/zuzirudedirid/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zuzirudedirid
{

// Two minutes to clear the road of as many rocks as possible.
class ZuzirudEdirid : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

    void resume() override
    {
        BaseActivity::resume();
        if (_remainedTime > 0)
            startEngine();
    }

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0xBC601B;
        scene({.tint = BG_COLOR, .boxes = {{}, timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override
    {
        startClock(TIME_LIMIT);
        startEngine();
    }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

private:
    static constexpr int TIME_LIMIT = 120;

    // Loops the sound without a gap. By default, SoundManager would restart BGM only once it has ended.
    void startEngine()
    {
        content()->sounds.playSound(SoundManager::BGM, {.times = Playback::FOREVER, .volume = 0.5f});
    }
};
const Registration<ZuzirudEdirid> REGISTRATION{"attention.zuzirudedirid.ZuzirudEdirid"};

} // namespace zuzirudedirid
