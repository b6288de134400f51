#include "app/activity/composition/collapse/Game.h"
#include "app/activity/composition/collapse/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace collapse
{

// Ten tables to clear, each within a clock of its own. A gift is a point; one that is taken alone costs some.
class Collapse : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BERRY = 0xC02C66; // black would make the cloth grey
        scene({.background = "bg",
               .veil = {BERRY, BERRY, BERRY, BERRY},
               .veilAlphas = {0.3f, 0.3f, 0.5f, 0.5f},
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0x02294C}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.85f, .captionY = 48});
    }

    void newLevel() override { startClock(std::min(TIME_LIMIT + TIME_INCREMENT * _currLevel, MOST_TIME)); }

    void onUpdateScore(const Event& event) override
    {
        const int noGifts = event["streak"].integer();
        if (noGifts == 1)
            addScore(LONE_SCORE, placeOf(event)); // the point for it rises elsewhere
        addScore(noGifts);
    }

    void onLevelComplete(const Event&) override
    {
        if (_currLevel == NO_LEVELS)
            return endRun();
        stopClock();
        addSecondsLeft();
        ++_currLevel;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int TIME_LIMIT = 30, TIME_INCREMENT = 10, MOST_TIME = 60;
    static constexpr int LONE_SCORE = -10;
};
const Announcement<Collapse> ANNOUNCEMENT{"composition.collapse.Collapse"};

} // namespace collapse
