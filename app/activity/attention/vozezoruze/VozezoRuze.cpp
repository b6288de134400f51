/*
 * Sets up the activity's views and turns the game's events into points, a further level or the end
 * of the run.
 */
#include "app/activity/attention/vozezoruze/Game.h"
#include "app/activity/attention/vozezoruze/Instruction.h"
#include "app/activity/attention/vozezoruze/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace vozezoruze
{

// Five rows of ships without a clock. A row that comes too low ends the run.
class VozezoRuze : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "VozezoRuze_bg",
               .boxes = {{}, levelBox(NO_LEVELS), scoreBox()},
               .paper = {.color = 0x031E31}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    // A shot that leaves the stage costs a point just like one at the wrong ship, since both
    // arrive here as failures.
    void onUpdateScore(const Event& event) override { addScore(event["result"] == Game::SUCCESS ? 10 : -1); }

    void onLevelComplete(const Event& event) override
    {
        // A failed level ends the run at once, whatever its number; a completed one does so only
        // if it is the fifth.
        if (event["result"] == Game::FAIL || _currLevel == NO_LEVELS)
            return endRun();
        ++_currLevel;
        nextLevel(0, 1);
    }

private:
    static constexpr int NO_LEVELS = 5;
};
const Registration<VozezoRuze> REGISTRATION{"attention.vozezoruze.VozezoRuze"};

} // namespace vozezoruze
