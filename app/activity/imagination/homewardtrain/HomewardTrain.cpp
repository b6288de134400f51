/*
 * Puts together the scene, board, title and how-to-play, and turns the board's events into points
 * and level changes. Each arrival raises a score event, and the level-complete event then leads on
 * to the next level or to the end of the run.
 */
#include "app/activity/imagination/homewardtrain/Game.h"
#include "app/activity/imagination/homewardtrain/Instruction.h"
#include "app/activity/imagination/homewardtrain/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace homewardtrain
{

// Three afternoons with more and more cars. There is no clock: a level ends when the last car has arrived.
class HomewardTrain : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color MEADOW_COLOR = 0x008000;
        scene({.layout = PlayScreen::Layout::TILED,
               .tint = MEADOW_COLOR,
               .boxes = {{}, levelBox(NO_LEVELS), scoreBox()},
               .paper = {.color = MEADOW_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void onUpdateScore(const Event& event) override
    {
        // Only the reward grows with the level: on level 3 a right arrival is worth 30 points,
        // while a wrong one still costs 5.
        addScore(event, CORRECT_SCORE * _currLevel, WRONG_SCORE);
    }

    void onLevelComplete(const Event&) override
    {
        constexpr double LOOK_TIME = 1;
        // _currLevel is still the level just finished here, so 3 means that none is left.
        if (_currLevel == NO_LEVELS)
            endRun({.lookTime = LOOK_TIME});
        else
            showLevelOut(LOOK_TIME);
    }

private:
    static constexpr int NO_LEVELS = 3;
    static constexpr int CORRECT_SCORE = 10; // times the level
    static constexpr int WRONG_SCORE = -5;
};
const Registration<HomewardTrain> REGISTRATION{"imagination.homewardtrain.HomewardTrain"};

} // namespace homewardtrain
