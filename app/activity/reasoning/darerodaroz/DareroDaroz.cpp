#include "app/activity/reasoning/darerodaroz/Game.h"
#include "app/activity/reasoning/darerodaroz/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace darerodaroz
{

// Five mines, each with a clock of its own. A wrong order costs points and brings a new mine of that level.
class DareroDaroz : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "bg",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x730B11}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.8f, .captionY = 60});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(30, 10, 60));
    }

    void onUpdateScore(const Event& event) override { addScore(BONUS_SCORE, placeOf(event)); }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
            return winLevel(CORRECT_SCORE, NO_LEVELS);
        addScore(WRONG_SCORE);
        nextLevel(1);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int CORRECT_SCORE = 100;
    static constexpr int BONUS_SCORE = 10; // for each crystal
    static constexpr int WRONG_SCORE = -20;
};
const Registration<DareroDaroz> REGISTRATION{"reasoning.darerodaroz.DareroDaroz"};

} // namespace darerodaroz
