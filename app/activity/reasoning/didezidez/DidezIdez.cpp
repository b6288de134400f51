/*
 * Keeps the score and decides what follows a level: the next one, another try at the same one, or
 * the end of the run. Game drives it through events: UPDATE_SCORE pays for a black stone or counts
 * a shot, and LEVEL_COMPLETE settles the shots counted in _moves, which newLevel() sets back to 0.
 */
#include "app/activity/reasoning/didezidez/Game.h"
#include "app/activity/reasoning/didezidez/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace didezidez
{

// Five levels without a clock. Each shot costs points, and the third white stone that is lost ends the run.
class DidezIdez : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x006400;
        scene(
            {.background = "pavilion",
             .boxes = {levelBox(NO_LEVELS), {"MOVE", [this] { return std::to_string(_moves); }}, scoreBox()},
             .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f});
    }

    void newLevel() override { _moves = 0; }

    void onUpdateScore(const Event& event) override
    {
        // A shot arrives as a failure that costs nothing yet; it is only counted here.
        if (!addScore(event, CORRECT_SCORE, 0))
            ++_moves;
    }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1, START_DELAY = 0.4;
        // Lost levels pay for their shots too: four shots cost 8 points.
        addScore(-MOVE_PENALTY * _moves);
        const bool isWon = event["result"] == Game::SUCCESS;
        // Winning the fifth level in the first trial adds 10 * (3 - 1) = 20 points; in the third,
        // it adds nothing.
        if (isWon && _currLevel == NO_LEVELS)
            return endRun({.bonuses = {TRIAL_SCORE * (NO_TRIALS - _currTrial)}});
        if (!isWon && _currTrial == NO_TRIALS)
            return endRun();
        ++(isWon ? _currLevel : _currTrial);
        nextLevel(LOOK_TIME, LOOK_TIME + START_DELAY);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int NO_TRIALS = 3;
    static constexpr int CORRECT_SCORE = 10;
    static constexpr int MOVE_PENALTY = 2;
    static constexpr int TRIAL_SCORE = 10; // for each trial that is left

    int _moves = 0; // shots since the level began
};
const Registration<DidezIdez> REGISTRATION{"reasoning.didezidez.DidezIdez"};

} // namespace didezidez
