#include "app/activity/attention/dovuziviv/Game.h"
#include "app/activity/attention/dovuziviv/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace dovuziviv
{

// Ten dishes to cut, without a clock. Each scores by how equal its pieces are; a bad cut costs 5 points.
class DovuZiviv : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "DovuZiviv_bg",
               .boxes = {{}, levelBox(NO_LEVELS), scoreBox()},
               .paper = {.color = 0x6369C7}});
        board<Game>();
        title<Title>();
        howToPlay({.scenes = {{.isPractice = true}, {.keepsBoard = true}}});
    }

    void onUpdateScore(const Event&) override { addScore(-5); }

    void onLevelComplete(const Event& event) override
    {
        const int score = event["score"].integer();
        _score += score;
        showBonusScore(std::to_string(score), Point{BONUS_X, Stage::get().height() / 2});
        if (_currLevel == NO_LEVELS)
            return endRun();
        ++_currLevel;
        nextLevel(1, 1.5);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr float BONUS_X = 1000; // to the right of the cut food
};
const Registration<DovuZiviv> REGISTRATION{"attention.dovuziviv.DovuZiviv"};

} // namespace dovuziviv
