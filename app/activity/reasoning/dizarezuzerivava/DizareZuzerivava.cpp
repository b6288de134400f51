/*
 * Sets the scene and turns Game's events into points and levels. The clock is started once for the
 * whole run, not for each level, and a finished level just leads to the next, so the number of
 * levels has no limit here.
 */
#include "app/activity/reasoning/dizarezuzerivava/Game.h"
#include "app/activity/reasoning/dizarezuzerivava/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace dizarezuzerivava
{

// Bombs fall for two minutes, ten in each level.
class DizareZuzerivava : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x005880;
        scene({.background = "town",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "stars", .color = BG_COLOR}});
        board<Game>();
        title<Title>();
        constexpr float PLAY_KEY_Y = 10; // above the calculator
        howToPlay({.playKeyY = PLAY_KEY_Y, .scenes = {{}, {.isPractice = true, .gainsToSolve = 5}, {}}});
    }

    void newRun() override { startClock(TIME_LIMIT); }

    void onUpdateScore(const Event& event) override
    {
        // Failures come in two kinds: a bomb that reaches the ground costs 5 points, and a sum
        // that no falling bomb carries costs 1.
        addScore(event, CORRECT_SCORE, event["type"] == "ground" ? GROUND_HIT_SCORE : WRONG_SCORE);
    }

    void onLevelComplete(const Event&) override
    {
        // The result needs no check, since Game reports a level as complete only with success.
        ++_currLevel;
        nextLevel(0, 1);
    }

private:
    static constexpr int TIME_LIMIT = 120;
    static constexpr int CORRECT_SCORE = 10;
    static constexpr int WRONG_SCORE = -1;
    static constexpr int GROUND_HIT_SCORE = -5;
};
const Registration<DizareZuzerivava> REGISTRATION{"reasoning.dizarezuzerivava.DizareZuzerivava"};

} // namespace dizarezuzerivava
