/*
 * Runs the jigsaw as an activity: it sets the scene, starts a clock for each level and turns the
 * game's events into points and level changes. _currLevel selects the grid, and the number of
 * pieces in it sets both the clock and the reward.
 */
#include "app/activity/composition/jigsaw/Game.h"
#include "app/activity/composition/jigsaw/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace jigsaw
{

// Three pictures, cut into more and more pieces, each with its own clock. Each second left scores a point.
class Jigsaw : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "desk",
               .boxes = {levelBox(Game::NO_LEVELS), timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = 0x552211}});
        board<Game>();
        title<Title>();
        howToPlay({.scale = 0.75f});
    }

    void newLevel() override
    {
        constexpr int SECONDS_PER_PIECE = 5;
        play(SoundManager::SHUFFLE);
        // The levels have 6, 16 and 24 pieces, which gives 30, 80 and 120 seconds.
        startClock(SECONDS_PER_PIECE * pieceCount());
    }

    void onUpdateScore(const Event& event) override { addScore(event["score"].integer(), placeOf(event)); }

    void onLevelComplete(const Event& event) override
    {
        constexpr double LOOK_TIME = 1; // at the whole picture
        play(SoundManager::SUCCESS);
        winLevel(10 * pieceCount(), Game::NO_LEVELS, LOOK_TIME);
    }

    void onTimeUp() override
    {
        play(SoundManager::FAIL);
        // Running out of time costs more in later levels, 100 points in level 2, but the run goes
        // on until the last level.
        addScore(-50 * _currLevel);
        if (_currLevel == Game::NO_LEVELS)
            return endRun();
        ++_currLevel;
        nextLevel();
    }

private:
    int pieceCount() const { return Game::gridOf(_currLevel).size(); }
};
const Registration<Jigsaw> REGISTRATION{"composition.jigsaw.Jigsaw"};

} // namespace jigsaw
