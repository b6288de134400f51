/*
 * Sets up the screen and keeps the run going throw by throw. Each throw raises a score event and
 * then a completion event with the same result, whether the donut was caught or missed, so a miss
 * also leads on to a new throw.
 */
#include "app/activity/attention/rovodozezeduv/Game.h"
#include "app/activity/attention/rovodozezeduv/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace rovodozezeduv
{

// The player has 90 seconds to drop as many donuts as possible into the basket.
class RovodOzezEduv : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0xAC0940},
               .pauseColor = WHITE});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    void newRun() override { startClock(90); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -2); }

    void onLevelComplete(const Event& event) override
    {
        // The comparison adds 1 after a catch and 0 after a miss, so a miss repeats the level.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel(1, 2);
    }
};
const Registration<RovodOzezEduv> REGISTRATION{"attention.rovodozezeduv.RovodOzezEduv"};

} // namespace rovodozezeduv
