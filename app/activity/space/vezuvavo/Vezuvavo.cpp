/*
 * Sets up the scene, the board, the title and the help, and ties the board to clock and score. A
 * new level starts its own clock, and a completed one is won for a fixed score.
 */
#include "app/activity/space/vezuvavo/Game.h"
#include "app/activity/space/vezuvavo/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vezuvavo
{

// Five gardens, each with a clock of its own. The seconds left become points.
class Vezuvavo : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x808000}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .captionY = 0});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(30, 10, 60));
    }

    // The event is not looked at, so a completion counts as a win whatever result it carries.
    void onLevelComplete(const Event&) override { winLevel(SUCCESS_SCORE, NO_LEVELS); }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int SUCCESS_SCORE = 100;
};
const Registration<Vezuvavo> REGISTRATION{"space.vezuvavo.Vezuvavo"};

} // namespace vezuvavo
