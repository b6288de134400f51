#include "app/activity/imagination/parkinglot/Game.h"
#include "app/activity/imagination/parkinglot/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace parkinglot
{

// Ten car parks, each with a clock of its own. Each second left earns a point.
class ParkingLot : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "fair",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x669A41}});
        board<Game>();
        title<Title>();
    }

    void newLevel() override { startClock(secondsForLevel(30, 10, 60)); }

    void onLevelComplete(const Event&) override
    {
        constexpr double LOOK_TIME = 1; // to see the pink car leave
        addScore(LEVEL_SCORE + _remainedTime);
        if (_currLevel == NO_LEVELS)
            return endRun({.lookTime = LOOK_TIME});
        ++_currLevel;
        nextLevel(LOOK_TIME, LOOK_TIME + 1);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int LEVEL_SCORE = 20;
};
const Registration<ParkingLot> REGISTRATION{"imagination.parkinglot.ParkingLot"};

} // namespace parkinglot
