#include "app/activity/observation/buttoncuts/Game.h"
#include "app/activity/observation/buttoncuts/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace buttoncuts
{

// Asking for a new deal solves the practice, too, so that nobody gets stuck.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initGameElements() override { practice<Game>({.captionY = 0}); }
    void onLevelComplete(const Event&) override { solve(); }
};

// Four pieces of cloth, each to be cleared of its buttons within a minute. Each second left earns a point.
class ButtonCuts : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "table",
               .boxes = {levelBox(NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x005C7D}});
        board<Game>();
        title<Title>();
        instruction<Instruction>();
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(TIME_LIMIT);
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::SUCCESS)
            return winLevel(CORRECT_SCORE, NO_LEVELS);
        play(SoundManager::WRONG);
        addScore(WRONG_SCORE);
        nextLevel(0, START_DELAY);
    }

private:
    static constexpr int NO_LEVELS = 4;
    static constexpr int TIME_LIMIT = 60;
    static constexpr int CORRECT_SCORE = 50;
    static constexpr int WRONG_SCORE = -10; // for asking for a new deal
    static constexpr double START_DELAY = 0.4;
};
const Registration<ButtonCuts> REGISTRATION{"observation.buttoncuts.ButtonCuts"};

} // namespace buttoncuts
