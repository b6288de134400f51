#include "app/activity/observation/tilemaster/Game.h"
#include "app/activity/observation/tilemaster/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace tilemaster
{

// As many beaches as fit into two minutes. Up to the fourth, each has more umbrellas than the one before.
class TileMaster : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene(
            {.background = "bg", .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = 0x005C7D}});
        board<Game>();
        title<Title>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, WRONG_SCORE); }

    void onLevelComplete(const Event&) override
    {
        addScore(SUCCESS_SCORE);
        ++_currLevel;
        nextLevel(1);
    }

private:
    static constexpr int TIME_LIMIT = 120;
    static constexpr int CORRECT_SCORE = 2; // for three of a kind
    static constexpr int WRONG_SCORE = -1;
    static constexpr int SUCCESS_SCORE = 50; // for an empty beach
};
const Registration<TileMaster> REGISTRATION{"observation.tilemaster.TileMaster"};

} // namespace tilemaster
