/*
 * Runs the game as a series of eight levels under one time limit. Game raises score and completion
 * events; the handlers here add the points and choose between the next lawn, the same one and the
 * end of the run.
 */
#include "app/activity/imagination/freejelly/Game.h"
#include "app/activity/imagination/freejelly/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace freejelly
{

// Eight lawns against one clock. Whoever loses the jelly tries the same lawn again.
class FreeJelly : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "garden",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x336633}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.8f, .captionY = 40, .scenes = {{.isPractice = true}, {}}});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onUpdateScore(const Event& event) override { addScore(event["score"].integer(), placeOf(event)); }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 0.5, READY_TIME = 1.5;
        if (event["result"] == BaseGame::SUCCESS)
        {
            // Tested before counting up, so that the eighth success ends the run and no ninth
            // level is asked for.
            if (_currLevel == NO_LEVELS)
                return endRun({.bonuses = {Game::SUCCESS_SCORE}});
            ++_currLevel;
        }
        // Serves both outcomes: after a success the level has already been raised, after a failure
        // it is unchanged.
        retryLevel(LOOK_TIME, READY_TIME);
    }

private:
    static constexpr int NO_LEVELS = 8;
    static constexpr int TIME_LIMIT = 300; // for the whole run
};
const Registration<FreeJelly> REGISTRATION{"imagination.freejelly.FreeJelly"};

} // namespace freejelly
