#include "app/activity/memory/bontewinter/Game.h"
#include "app/activity/memory/bontewinter/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace bontewinter
{

// A prototype: the player only walks round a planet, without points, a running clock or an end.
class BonteWinter : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x0D0047;
        scene({.layout = PlayScreen::Layout::TILED,
               .tint = BG_COLOR,
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 40, .scenes = {{}, {.isPractice = true}}});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = START_TIME;
    }

private:
    static constexpr int START_TIME = 30; // displayed, but never counted down
};
const Registration<BonteWinter> REGISTRATION{"memory.bontewinter.BonteWinter"};

} // namespace bontewinter
