/*
 * Sets up the scene and turns the board's reports into points and levels. Finds and misses arrive
 * as score updates, but the find that completes a pair arrives only as the end of the level, so
 * two handlers add points.
 */
#include "app/activity/observation/differences/Game.h"
#include "app/activity/observation/differences/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace differences
{

// Three pairs of pictures within two minutes in all. Each second left earns a point.
class Differences : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x006A30;
        scene({.background = "desk",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f});
    }

    void newRun() override { startClock(TIME_LIMIT); }

    void onUpdateScore(const Event& event) override { addScore(event, FOUND_SCORE, MISSED_SCORE); }

    void onLevelComplete(const Event&) override
    {
        constexpr double LOOK_TIME = 2;
        // The last find has had no score update of its own, so its points are added here.
        addScore(FOUND_SCORE);
        // Tested before the level goes up, so the run ends when level 3 is solved, not when it
        // begins.
        if (_currLevel == NO_LEVELS)
            return endRun({.withSecondsLeft = true, .lookTime = 1});
        play(SoundManager::SUCCESS);
        ++_currLevel;
        nextLevel(LOOK_TIME, LOOK_TIME);
    }

private:
    static constexpr int NO_LEVELS = 3;
    static constexpr int TIME_LIMIT = 120;
    static constexpr int FOUND_SCORE = 10;
    static constexpr int MISSED_SCORE = -5;
};
const Registration<Differences> REGISTRATION{"observation.differences.Differences"};

} // namespace differences
