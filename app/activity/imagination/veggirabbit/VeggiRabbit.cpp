#include "app/activity/imagination/veggirabbit/Game.h"
#include "app/activity/imagination/veggirabbit/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace veggirabbit
{

// Five gardens against the clock. The seconds left count as points. A garden that fills up costs points, and
// the player tries the level again in the time that is left.
class VeggiRabbit : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x534224}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 54, .playKeyY = Stage::get().height() - 160});
    }

    void newLevel() override { startClock(30 + 10 * _currLevel); }

    void onUpdateScore(const Event& event) override
    {
        addScore(10 * event["streak"].integer(), placeOf(event));
    }

    void onLevelComplete(const Event& event) override
    {
        const bool isWon = event["result"] == Game::SUCCESS;
        play(isWon ? SoundManager::CORRECT : SoundManager::FAIL);
        if (!isWon)
        {
            addScore(-50);
            return retryLevel(1, 2);
        }
        if (_currLevel == NO_LEVELS)
            return endRun({.withSecondsLeft = true});
        addSecondsLeft();
        ++_currLevel;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_LEVELS = 5;
};
const Registration<VeggiRabbit> REGISTRATION{"imagination.veggirabbit.VeggiRabbit"};

} // namespace veggirabbit
