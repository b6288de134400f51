/*
 * Runs the activity: sets up the scene, starts a clock of 150 seconds for the whole run and passes
 * the score events on with 50 and -5 points. Each completed level leads to the next one, and the
 * last ends the run.
 */
#include "app/activity/thinking/zeridizerera/Game.h"
#include "app/activity/thinking/zeridizerera/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace zeridizerera
{

// Ten problems against one clock.
class ZeridiZerera : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0xB7CDD9;
        scene({.background = "snow_bg",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.7f, .captionY = 0, .playKeyY = Stage::get().height() / 2 + 140});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, WRONG_SCORE); }

    void onLevelComplete(const Event&) override
    {
        // Tested before the increment, so the level numbered NO_LEVELS is still played. The
        // seconds left are added before endRun(), while the run is still open.
        if (_currLevel == Game::NO_LEVELS)
        {
            addSecondsLeft();
            return endRun();
        }
        ++_currLevel;
        nextLevel();
    }

private:
    static constexpr int TIME_LIMIT = 150;
    static constexpr int CORRECT_SCORE = 50, WRONG_SCORE = -5;
};
const Registration<ZeridiZerera> REGISTRATION{"thinking.zeridizerera.ZeridiZerera"};

} // namespace zeridizerera
