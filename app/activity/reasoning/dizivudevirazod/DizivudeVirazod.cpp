#include "app/activity/reasoning/dizivudevirazod/Game.h"
#include "app/activity/reasoning/dizivudevirazod/Title.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace dizivudevirazod
{

// Eight problems against one clock. A wrong answer brings another problem of the same level. Seconds left
// earn points.
class DizivudeVirazod : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "garden",
               .boxes = {levelBox(NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.color = 0x18785C}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0,
                   .playKeyY = Stage::get().height() - 130,
                   .scenes = {{.isPractice = true}, {.isPractice = true, .level = 4}, {}}});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onUpdateScore(const Event& event) override
    {
        if (addScore(event, CORRECT_SCORE * _currLevel, WRONG_SCORE) && _currLevel == NO_LEVELS)
            endRun({.withSecondsLeft = true});
    }

    void onLevelComplete(const Event& event) override
    {
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel();
    }

private:
    static constexpr int NO_LEVELS = 8;
    static constexpr int TIME_LIMIT = 160;
    static constexpr int CORRECT_SCORE = 10; // times the level
    static constexpr int WRONG_SCORE = -5;
};
const Registration<DizivudeVirazod> REGISTRATION{"reasoning.dizivudevirazod.DizivudeVirazod"};

} // namespace dizivudevirazod
