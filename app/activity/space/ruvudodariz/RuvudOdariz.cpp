#include "app/activity/space/ruvudodariz/Game.h"
#include "app/activity/space/ruvudodariz/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace ruvudodariz
{

// Five beaches, each with a clock of its own. A goal turns the seconds left into points; a lost ball costs
// points, and the level is dealt again.
class RuvudOdariz : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color DEEP_SEA = 0x003643;
        scene({.layout = PlayScreen::Layout::TILED,
               .tint = DEEP_SEA,
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = DEEP_SEA}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 72, .playKeyY = Stage::get().height() / 4});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(30, 10, 60));
    }

    void onUpdateScore(const Event& event) override { addScore(STARFISH_SCORE, placeOf(event)); }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
            return winLevel(SUCCESS_SCORE, NO_LEVELS);
        addScore(FAIL_SCORE);
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int SUCCESS_SCORE = 100;
    static constexpr int FAIL_SCORE = -20;
    static constexpr int STARFISH_SCORE = 10;
};
const Registration<RuvudOdariz> REGISTRATION{"space.ruvudodariz.RuvudOdariz"};

} // namespace ruvudodariz
