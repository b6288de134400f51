#include "app/activity/reasoning/ridorirovira/Game.h"
#include "app/activity/reasoning/ridorirovira/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace ridorirovira
{

// A result page that doesn't upload the score, since the game is a prototype.
class GameOver : public BaseGameOver
{
public:
    using BaseGameOver::BaseGameOver;

protected:
    void initController() override {}
};

// A prototype: one level that lasts until a ball comes to rest below the field. Its clock doesn't run.
class RidoriRovira : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x292685;
        scene({.background = "sunset",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        gameOverPage<GameOver>();
        // The second scene can't be solved: its close key leads on to the game.
        howToPlay({.scale = 0.75f, .scenes = {{}, {.isPractice = true}}});
    }

    void newRun() override { _remainedTime = TIME_LIMIT; }

    void onUpdateScore(const Event& event) override
    {
        addScore(BALL_SCORE * static_cast<int>(event["score"].integer()), placeOf(event));
    }

    void onLevelComplete(const Event&) override { endRun({.lookTime = 1, .bannerTime = 0}); }

private:
    static constexpr int TIME_LIMIT = 120;
    static constexpr int BALL_SCORE = 10;
};
const Registration<RidoriRovira> REGISTRATION{"reasoning.ridorirovira.RidoriRovira"};

} // namespace ridorirovira
