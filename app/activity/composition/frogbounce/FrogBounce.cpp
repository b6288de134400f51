#include "app/activity/composition/frogbounce/Game.h"
#include "app/activity/composition/frogbounce/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace frogbounce
{

// Five ponds, each of which asks for a number of lines before its time is up.
class FrogBounce : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "frog_bg",
               .boxes = {{"GOAL", [this] { return std::to_string(_linesLeft); }}, timeBox(), scoreBox()},
               .paper = {.color = 0x2B88A6}});
        _board = board<Game>();
        title<Title>();
        howToPlay(
            {.scale = 0.85f, .captionY = 0, .scenes = {{}, {.isPractice = true, .gainsToSolve = 1}, {}}});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        _linesLeft = BASIC_GOAL + LEVEL_GOAL * (_currLevel - 1);
        startClock(secondsForLevel(60, 25, 120));
    }

    void onUpdateScore(const Event& event) override
    {
        const int points = FROG_SCORE * event["streak"].integer();
        if (_linesLeft > 1)
        {
            --_linesLeft;
            return addScore(points);
        }
        _score += points; // not shown as a rising number, since the bonus is shown next
        if (std::exchange(_linesLeft, 0) == 1)
            winLevel();
    }

    void onLevelComplete(const Event& event) override
    {
        if (_linesLeft == 0)
        {
            addSecondsLeft();
            showLevelOut(1);
        }
        else if (event["result"] == Game::FAIL)
            endRun();
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int BASIC_GOAL = 10, LEVEL_GOAL = 5;
    static constexpr int FROG_SCORE = 20;

    // Stops the clock and lets the frogs rejoice. Further lines that the last jump causes still count.
    void winLevel()
    {
        constexpr double MOVE_TIME = 2;
        stopClock();
        _board->celebrate();
        if (_currLevel == NO_LEVELS)
            endRun({.withSecondsLeft = true, .lookTime = MOVE_TIME});
    }

    Ref<Game> _board;
    int _linesLeft = 0; // until the level is won
};
const Registration<FrogBounce> REGISTRATION{"composition.frogbounce.FrogBounce"};

} // namespace frogbounce
