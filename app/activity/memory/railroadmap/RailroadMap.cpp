/*
 * Runs the game as rounds on a single clock, which starts with the run and goes on from map to
 * map. Score events change the points, and the end of a map decides the level of the next one.
 */
#include "app/activity/memory/railroadmap/Game.h"
#include "app/activity/memory/railroadmap/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace railroadmap
{

// As many maps as 90 seconds hold. Each solved map brings one rock more, up to seven.
class RailroadMap : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "canyon",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = 0xC5633B}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f, .captionY = 0});
    }

    void newRun() override { startClock(90); }
    void newLevel() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event& event) override
    {
        // The comparison counts as 1 or 0, so a failed map is followed by another one of the same
        // level.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }
};
const Registration<RailroadMap> REGISTRATION{"memory.railroadmap.RailroadMap"};

} // namespace railroadmap
