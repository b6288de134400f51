#include "app/activity/memory/brainpatterns/Game.h"
#include "app/activity/memory/brainpatterns/Instruction.h"
#include "app/activity/memory/brainpatterns/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace brainpatterns
{

// As many patterns as the player manages in two minutes. Each one found brings a larger grid, up to 9 x 6.
class BrainPatterns : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "main_bg",
               .shade = {0.5f, 0.5f, 0.3f, 0.3f},
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x00654C}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(120); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event& event) override
    {
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel(0, 0.4);
    }
};
const Registration<BrainPatterns> REGISTRATION{"memory.brainpatterns.BrainPatterns"};

} // namespace brainpatterns
