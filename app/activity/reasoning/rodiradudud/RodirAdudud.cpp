/*
 * Runs five timed levels and keeps the score. Each level starts a countdown, and when it runs out
 * the board is told to submit. The board's events come back here: one kind changes the score, the
 * other decides between the next level, another try at the same level and the end of the run.
 */
#include "app/activity/reasoning/rodiradudud/Game.h"
#include "app/activity/reasoning/rodiradudud/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rodiradudud
{

// Five clocks to complete, each against a countdown. The third failure ends the run.
class RodirAdudud : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x6D2600;
        scene({.background = "store_bg",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = BG_COLOR}});
        _board = board<Game>();
        title<Title>();
        howToPlay({.scale = 0.8f,
                   .captionY = 0,
                   .scenes = {{}, {.isPractice = true}, {.isPractice = true, .level = 2}, {}}});
    }

    // Level 1 gets 30 seconds, level 3 gets 30 + 5 * 2 = 40 and level 5 gets 50.
    void newLevel() override { startClock(TIME_LIMIT + 5 * (_currLevel - 1)); }

    void onTimeUp() override { _board->submit(); }

    // The reward grows with the level, from 60 in level 1 to 180 in level 5, while the penalty
    // stays at 30.
    void onUpdateScore(const Event& event) override { addScore(event, 30 + 30 * _currLevel, -30); }

    void onLevelComplete(const Event& event) override
    {
        const bool isSolved = event["result"] == Game::SUCCESS;
        if (isSolved)
            addSecondsLeft();
        // Must be tested before the counters go up, as they still stand for the level and trial
        // just played. Success in level 5 ends the run, and so does a failure in trial 3.
        if (isSolved ? _currLevel == NO_LEVELS : _currTrial == NO_TRIALS)
            return endRun();
        _remainedTime = 0;
        // Only one counter moves: a failure keeps the level, and a success doesn't give back any
        // trials, so failures add up over the whole run.
        ++(isSolved ? _currLevel : _currTrial);
        nextLevel(1, 1);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int NO_TRIALS = 3;
    static constexpr int TIME_LIMIT = 30; // of the first level; each further one has 5 seconds more

    Ref<Game> _board;
};
const Registration<RodirAdudud> REGISTRATION{"reasoning.rodiradudud.RodirAdudud"};

} // namespace rodiradudud
