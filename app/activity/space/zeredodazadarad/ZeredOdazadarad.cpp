/*
 * Runs the valleys as one game against one clock. The clock starts with the run and not with a
 * level, so failed tries use up the time of the later valleys. The board reports each try, and
 * onLevelComplete() scores it and chooses between a repeat, the next valley and the end.
 */
#include "app/activity/space/zeredodazadarad/Game.h"
#include "app/activity/space/zeredodazadarad/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zeredodazadarad
{

// Seven valleys on one clock. A failure costs points, and the valley has to be crossed again.
class ZeredOdazadarad : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x003643;
        scene({.layout = PlayScreen::Layout::STRETCHED,
               .tint = BG_COLOR,
               .boxes = {levelBox(Game::NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0, .playKeyY = 470});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onLevelComplete(const Event& event) override
    {
        const bool isHome = addScore(event, SUCCESS_SCORE, FAIL_SCORE);
        // The bonus is added only here, after the last valley: 42 seconds left give 420 points.
        if (isHome && _currLevel == Game::NO_LEVELS)
            return endRun({.bonuses = {SCORE_PER_SECOND * _remainedTime}, .lookTime = 1});
        // A bool counts as 1 or 0, so after a failure the same level is played again.
        _currLevel += isHome;
        nextLevel(1, 1);
    }

private:
    static constexpr int TIME_LIMIT = 300;
    static constexpr int SUCCESS_SCORE = 20;
    static constexpr int FAIL_SCORE = -5;
    static constexpr int SCORE_PER_SECOND = 10; // for the time left at the end
};
const Registration<ZeredOdazadarad> REGISTRATION{"space.zeredodazadarad.ZeredOdazadarad"};

} // namespace zeredodazadarad
