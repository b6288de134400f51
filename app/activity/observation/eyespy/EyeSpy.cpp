/*
 * Sets up the scene and turns the board's events into points and the end of the run. A right tap
 * earns 10 points and a wrong one costs 5. The board completes its level only when the bin is
 * full, so that event ends the run and brings no next level.
 */
#include "app/activity/observation/eyespy/Game.h"
#include "app/activity/observation/eyespy/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace eyespy
{

// A run of two minutes; it ends earlier if the bin is full of words.
class EyeSpy : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x928921;
        scene({.background = "chest",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60, .scenes = {{.isPractice = true, .gainsToSolve = 3}, {}}});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(120);
    }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }
    void onLevelComplete(const Event&) override { endRun(); }
};
const Registration<EyeSpy> REGISTRATION{"observation.eyespy.EyeSpy"};

} // namespace eyespy
