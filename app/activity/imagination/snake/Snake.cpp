/*
 * Strings three trials into one run, with 60 seconds for each. A trial ends when its time is up or
 * its snake dies; either way the next one follows, or the run ends after the third. Apples reach
 * the score through the events that the game raises.
 */
#include "app/activity/imagination/snake/Game.h"
#include "app/activity/imagination/snake/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace snake
{

// Three snakes, each of which has a minute.
class Snake : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "clearing",
               .boxes = {trialBox(NO_TRIALS), timeBox(), scoreBox()},
               .paper = {.picture = "green_weave", .color = 0xA4DC78}});
        _board = board<Game>();
        title<Title>();
        howToPlay({.scale = 0.7f, .scenes = {{}, {.isPractice = true, .gainsToSolve = 3}, {}}});
    }

    void newLevel() override { startClock(TRIAL_TIME); }

    void onUpdateScore(const Event& event) override { addScore(event["score"].integer()); }

    void onTimeUp() override
    {
        // The game's step timer runs apart from the clock, so the snake would creep on through the
        // pause. After a death this isn't needed, as the game has stopped itself.
        _board->stop();
        if (_currTrial == NO_TRIALS)
            return endRun();
        ++_currTrial;
        _remainedTime = TRIAL_TIME;
        nextLevel(LOOK_TIME, READY_TIME);
    }

    // When a snake has died, the clock for the next one starts at once.
    void onLevelComplete(const Event&) override
    {
        if (_currTrial == NO_TRIALS)
            return endRun();
        ++_currTrial;
        startClock(TRIAL_TIME);
        retryLevel(LOOK_TIME, READY_TIME);
    }

private:
    static constexpr int NO_TRIALS = 3;
    static constexpr int TRIAL_TIME = 60;
    static constexpr double LOOK_TIME = 1; // for looking at the previous snake
    static constexpr double READY_TIME = 1.5;

    Ref<Game> _board;
};
const Registration<Snake> REGISTRATION{"imagination.snake.Snake"};

} // namespace snake
