/*
 * Connects the suitcase game to its scene, clock and score. The clock starts once per run and is
 * not reset for a new suitcase. Points come for single things, while the level depends on the
 * whole suitcase.
 */
#include "app/activity/memory/suitcase/Game.h"
#include "app/activity/memory/suitcase/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace suitcase
{

// Suitcases with more and more things, on one clock that stops while they are judged.
class Suitcase : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bed",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = 0xB47916}});
        board<Game>();
        title<Title>();
    }

    void newRun() override { startClock(90); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event& event) override
    {
        // Adds 1 for a suitcase without a mistake and 0 otherwise, which repeats the level with
        // new things.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }
};
const Registration<Suitcase> REGISTRATION{"memory.suitcase.Suitcase"};

} // namespace suitcase
