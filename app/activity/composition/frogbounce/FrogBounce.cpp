#include "app/activity/composition/frogbounce/Game.h"
#include "app/activity/composition/frogbounce/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace frogbounce
{

// Five ponds, each of which asks for so many lines within its time.
class FrogBounce : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "frog_bg",
               .boxes = {{"GOAL", [this] { return std::to_string(_noLinesLeft); }}, timeBox(), scoreBox()},
               .paper = {.color = 0x2B88A6}});
        _board = board<Game>();
        title<Title>();
        howToPlay({.scale = 0.85f, .captionY = 0});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        _noLinesLeft = BASIC_GOAL + LEVEL_GOAL * (_currLevel - 1);
        startClock(std::min(TIME_LIMIT + LEVEL_TIME * (_currLevel - 1), MOST_TIME));
    }

    void onUpdateScore(const Event& event) override
    {
        const int points = FROG_SCORE * event["streak"].integer();
        _noLinesLeft = std::max(0, _noLinesLeft - 1);
        if (_noLinesLeft > 0)
            addScore(points);
        else
            _score += points; // what rises next is the bonus
    }

    void onLevelComplete(const Event& event) override
    {
        if (_noLinesLeft == 0)
            winLevel();
        else if (event["result"] == Game::FAIL)
            endRun();
    }

    void onTimeUp() override { _noLinesLeft == 0 ? winLevel() : endRun(); }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int BASIC_GOAL = 10, LEVEL_GOAL = 5;
    static constexpr int TIME_LIMIT = 60, LEVEL_TIME = 25, MOST_TIME = 120;
    static constexpr int FROG_SCORE = 20;

    void winLevel()
    {
        _board->celebrate();
        addSecondsLeft();
        _currLevel == NO_LEVELS ? endRun() : showLevelOut(1);
    }

    Ref<Game> _board;
    int _noLinesLeft = 0; // until the level is won
};
const Announcement<FrogBounce> ANNOUNCEMENT{"composition.frogbounce.FrogBounce"};

} // namespace frogbounce
