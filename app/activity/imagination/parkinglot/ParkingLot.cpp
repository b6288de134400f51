#include "app/activity/imagination/parkinglot/Game.h"
#include "app/activity/imagination/parkinglot/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace parkinglot
{

// Ten car parks, each with a clock of its own. The seconds left count.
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
        howToPlay({.background = "fair"});
    }

    void newLevel() override { startClock(std::min(TIME_LIMIT + 10 * (_currLevel - 1), MOST_TIME)); }

    void onLevelComplete(const Event&) override
    {
        stopClock();
        addScore(LEVEL_SCORE + _remainedTime);
        if (_currLevel == NO_LEVELS)
            return endRun();
        ++_currLevel;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int TIME_LIMIT = 30; // of the first level; each further one has 10 seconds more
    static constexpr int MOST_TIME = 60;
    static constexpr int LEVEL_SCORE = 20;
};
const Announcement<ParkingLot> ANNOUNCEMENT{"imagination.parkinglot.ParkingLot"};

} // namespace parkinglot
