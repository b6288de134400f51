#include "app/activity/reasoning/zadirerov/Game.h"
#include "app/activity/reasoning/zadirerov/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace zadirerov
{

// Seven sandbanks, each with a time limit of its own. Seconds left earn points, except on the last sandbank.
class ZadiRerov : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "zadirerov_bg",
               .boxes = {levelBox(Game::NO_LEVELS, ""), timeBox(), scoreBox()},
               .paper = {.color = 0x002957}});
        board<Game>();
        title<Title>();
    }

    void newLevel() override { startClock(secondsForLevel(30, 10, 60)); }

    void onLevelComplete(const Event&) override
    {
        if (_currLevel < Game::NO_LEVELS)
            return winLevel(CORRECT_SCORE, Game::NO_LEVELS);
        addScore(CORRECT_SCORE);
        endRun();
    }

private:
    static constexpr int CORRECT_SCORE = 30;
};
const Registration<ZadiRerov> REGISTRATION{"reasoning.zadirerov.ZadiRerov"};

} // namespace zadirerov
