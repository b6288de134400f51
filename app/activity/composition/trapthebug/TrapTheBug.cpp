/*
 * Ties the jigsaw to a run against the clock. The game reports each move through onUpdateScore()
 * and each finished picture through onLevelComplete(), which goes on to the next level without a
 * last one, so only the clock limits the number of pictures.
 */
#include "app/activity/composition/trapthebug/Game.h"
#include "app/activity/composition/trapthebug/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace trapthebug
{

// The player catches as many ladybirds as he can in three minutes.
class TrapTheBug : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "meadow",
               .boxes = {{"MOVES", [this] { return std::to_string(_moves); }}, timeBox(), scoreBox()},
               .paper = {.color = 0x9E9313}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 60, .playKeyY = 20});
    }

    void newRun() override
    {
        // A run can end in the middle of a picture, which leaves a count behind.
        _moves = 0;
        startClock(180);
    }

    void onUpdateScore(const Event& event) override
    {
        constexpr int CAUGHT_SCORE = 50;
        ++_moves;
        // A move with a score of 10 that also catches the bug brings 60 points. A report without a
        // catch adds just its own score.
        addScore(event["score"].integer() + (event["isCaught"] == true ? CAUGHT_SCORE : 0), placeOf(event));
    }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1;
        // The count is per picture, so it starts again here as well as in newRun().
        _moves = 0;
        ++_currLevel;
        nextLevel(0, LOOK_TIME);
    }

private:
    int _moves = 0; // on the current picture
};
const Registration<TrapTheBug> REGISTRATION{"composition.trapthebug.TrapTheBug"};

} // namespace trapthebug
