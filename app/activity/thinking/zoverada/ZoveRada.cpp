#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zoverada
{

// An empty stage: the frame of a game with nothing to play in it. Its clock stands until the first pause
// ends.
class ZoveRada : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

    void resume() override
    {
        BaseActivity::resume();
        if (_remainedTime > 0)
            startClock(_remainedTime);
    }

protected:
    void initView() override
    {
        constexpr Color TINT = 0x003643;
        scene({.laid = PlayScreen::Laid::TILED,
               .tint = TINT,
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = TINT}});
        board<BaseGame>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = 100;
    }

    void onTimeUp() override { endRun({.banner = 0}); }
};
const Announcement<ZoveRada> ANNOUNCEMENT{"thinking.zoverada.ZoveRada"};

} // namespace zoverada
