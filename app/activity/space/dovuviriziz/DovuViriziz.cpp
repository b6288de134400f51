#include "app/activity/space/dovuviriziz/Game.h"
#include "app/activity/space/dovuviriziz/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace dovuviriziz
{

// One cake for the whole run, without a clock. The first layer that misses ends the run.
class DovuViriziz : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x8ABFC6;
        scene({.background = "full_bg", .boxes = {{}, levelBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0, .scenes = {{}, {.isPractice = true, .gainsToSolve = 5}, {}}});
    }

    void newRun() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override
    {
        constexpr int LAYER_SCORE = 10;
        _score += LAYER_SCORE;
        addScore(event["score"].integer(), placeOf(event));
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::FAIL)
            return endRun();
        ++_currLevel; // the board brings the next layer by itself
    }
};
const Registration<DovuViriziz> REGISTRATION{"space.dovuviriziz.DovuViriziz"};

} // namespace dovuviriziz
