#include "app/activity/composition/collapse/Game.h"
#include "app/activity/composition/collapse/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace collapse
{

// Ten tables to clear, each against its own clock. Each gift scores a point; taking a single one costs ten.
class Collapse : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene(
            {.background = "bg", .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = 0x02294C}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.85f, .captionY = 48});
    }

    void newLevel() override { startClock(secondsForLevel(40, 10, 60)); }

    void onUpdateScore(const Event& event) override
    {
        const int giftCount = event["streak"].integer();
        if (giftCount > 1)
            return addScore(giftCount, placeOf(event));
        const Point giftPlace = *placeOf(event);
        const float shift = giftPlace.x < Stage::WIDTH / 2 ? 150 : -150; // so that both numbers can be read
        addScore(LONE_SCORE, giftPlace);
        addScore(giftCount, giftPlace + Point{shift, 0});
    }

    void onLevelComplete(const Event&) override
    {
        if (_currLevel == NO_LEVELS)
            return endRun();
        addSecondsLeft();
        ++_currLevel;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 10;
    static constexpr int LONE_SCORE = -10;
};
const Registration<Collapse> REGISTRATION{"composition.collapse.Collapse"};

} // namespace collapse
