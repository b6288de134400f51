/*
 * Sets up a run of burger levels and turns the board's events into points. Score events during a
 * level and the event that ends it have separate pairs of points, and only the latter can change
 * the level. The clock starts with the run and isn't restarted between levels.
 */
#include "app/activity/space/zurirazadodado/Game.h"
#include "app/activity/space/zurirazadodado/Instruction.h"
#include "app/activity/space/zurirazadodado/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zurirazadodado
{

// As many burgers as possible in two minutes. When a burger fails, its level is dealt again.
class ZurirAzaDodado : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color OLIVE = 0x9E9313;
        scene({.background = "kitchen",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = OLIVE}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(TIME_LIMIT); }
    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, WRONG_SCORE); }

    void onLevelComplete(const Event& event) override
    {
        // The result of addScore serves as the level step too: it adds nothing after a failure, so
        // nextLevel deals the same level again.
        _currLevel += addScore(event, SUCCESS_SCORE, FAIL_SCORE);
        nextLevel(1, 2);
    }

private:
    static constexpr int TIME_LIMIT = 120;
    static constexpr int SUCCESS_SCORE = 20;
    static constexpr int FAIL_SCORE = -10;
    static constexpr int CORRECT_SCORE = 10;
    static constexpr int WRONG_SCORE = -5;
};
const Registration<ZurirAzaDodado> REGISTRATION{"space.zurirazadodado.ZurirAzaDodado"};

} // namespace zurirazadodado
