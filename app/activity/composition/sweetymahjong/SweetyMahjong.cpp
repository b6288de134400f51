/*
 * Sets up the scene and connects the game with the clock and the score. A level ends through
 * endLevel(), whether the heap is cleared, no pair is left or the time is up. After the third
 * level the run ends; before that, the next level follows.
 */
#include "app/activity/composition/sweetymahjong/Game.h"
#include "app/activity/composition/sweetymahjong/Title.h"
#include "app/view/base/BaseActivity.h"

#include <array>

using namespace stage;

namespace sweetymahjong
{

// Three heaps, each larger than the one before. The next heap follows even if one wasn't cleared.
class SweetyMahjong : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene(
            {.background = "bg", .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    // Levels count from 1, so level 1 gets 30 and level 3 gets 150; a higher level would get the
    // last value.
    void newLevel() override { startClock(LEVEL_TIMES[std::min<std::size_t>(_currLevel, NO_LEVELS) - 1]); }

    void onUpdateScore(const Event& event) override { addScore(event, CORRECT_SCORE, WRONG_SCORE); }

    void onLevelComplete(const Event& event) override
    {
        // Must come before endLevel(), which adds the seconds left: a heap that wasn't cleared
        // earns nothing for them.
        if (event["result"] == BaseGame::FAIL)
            _remainedTime = 0;
        endLevel();
    }

    void onTimeUp() override { endLevel(); }

private:
    static constexpr std::array LEVEL_TIMES = {30, 60, 150};
    static constexpr int NO_LEVELS = LEVEL_TIMES.size();
    static constexpr int CORRECT_SCORE = 10, WRONG_SCORE = -2;
    static constexpr Color BG_COLOR = 0x669639;

    void endLevel()
    {
        constexpr double LOOK_TIME = 1; // in which the player still sees the heap
        addSecondsLeft();
        _currLevel == NO_LEVELS ? endRun({.lookTime = LOOK_TIME}) : showLevelOut(LOOK_TIME);
    }
};
const Registration<SweetyMahjong> REGISTRATION{"composition.sweetymahjong.SweetyMahjong"};

} // namespace sweetymahjong
