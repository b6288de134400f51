/*
 * Sets up the scene and turns the board's events into points and levels. Each choice brings two
 * events: the score changes at once, and the level ends later, when the board has finished showing
 * the answer.
 */
#include "app/activity/space/duzerivuz/Game.h"
#include "app/activity/space/duzerivuz/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace duzerivuz
{

// One clock for all puzzles. The right saucer brings ten points and the next level; a wrong one costs five.
class DuzeRivuz : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x4AA5FF;
        scene({.background = "table_cover_3",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f,
                   .captionY = 0,
                   .scenes = {{.isPractice = true}, {.isPractice = true, .level = 2}, {}}});
    }

    // The clock is started here and not in nextLevel(), so the time runs on across puzzles.
    void newRun() override
    {
        constexpr int TIME_LIMIT = 100;
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }

    void onLevelComplete(const Event& event) override
    {
        // The comparison adds 1 for a right answer and 0 for a wrong one, so after a mistake the
        // same level is dealt again with a new puzzle.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }
};
const Registration<DuzeRivuz> REGISTRATION{"space.duzerivuz.DuzeRivuz"};

} // namespace duzerivuz
