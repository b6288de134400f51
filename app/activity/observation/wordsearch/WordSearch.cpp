/*
 * Puts the activity together and keeps its score. A run lasts up to 120 seconds, and each line
 * that the game reports changes the score. It ends early when the level is complete, which is the
 * one case where the seconds left count.
 */
#include "app/activity/observation/wordsearch/Game.h"
#include "app/activity/observation/wordsearch/Instruction.h"
#include "app/activity/observation/wordsearch/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace wordsearch
{

// Two minutes to find seven words. Whoever has them all gets a point for each second left.
class WordSearch : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x5861A9;
        scene({.background = "temple",
               .boxes = {{}, timeBox(), scoreBox()},
               .paper = {.picture = "natural_tile", .color = BG_COLOR}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newRun() override { startClock(120); }

    void onUpdateScore(const Event& event) override
    {
        // All seven words without a mistake make 7 * 20 = 140 points, before the seconds left.
        constexpr int CORRECT_SCORE = 20, WRONG_SCORE = -5;
        addScore(event, CORRECT_SCORE, WRONG_SCORE);
    }

    void onLevelComplete(const Event&) override { endRun({.withSecondsLeft = true}); }

    void onTimeUp() override
    {
        // Comes first, since after endRun it would also cut off any sound that had started there.
        content()->sounds.stopAll();
        endRun();
    }
};
const Registration<WordSearch> REGISTRATION{"observation.wordsearch.WordSearch"};

} // namespace wordsearch
