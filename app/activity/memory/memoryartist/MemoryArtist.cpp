/*
 * Sets up the scene for the drum game and keeps the score, the trials and the level. Without a
 * clock or a last level, the run goes on until the trials are used up in onUpdateScore().
 */
#include "app/activity/memory/memoryartist/Game.h"
#include "app/activity/memory/memoryartist/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace memoryartist
{

// A tune that grows until the player has made three mistakes. There is no clock.
class MemoryArtist : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "alps",
               .boxes = {levelBox(), trialBox(NO_TRIALS, " / "), scoreBox()},
               .paper = {.color = 0x5393BC}});
        board<Game>();
        title<Title>();
        howToPlay({.level = 3, .captionY = 0, .playKeyY = 6});
    }

    void newRun() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override
    {
        // The trial is counted only if the note was wrong, because && skips the second part after
        // a right one.
        if (!addScore(event, 10, -5) && ++_currTrial > NO_TRIALS)
            endRun();
    }

    void onLevelComplete(const Event& event) override
    {
        // A mistake repeats the level with the same notes, except on level 1, where the game
        // starts a new tune.
        _currLevel += event["result"] == Game::SUCCESS;
        nextLevel(1, 2);
    }

private:
    static constexpr int NO_TRIALS = 3;
};
const Registration<MemoryArtist> REGISTRATION{"memory.memoryartist.MemoryArtist"};

} // namespace memoryartist
