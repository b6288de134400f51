#include "app/activity/composition/puzzleball/Game.h"
#include "app/activity/composition/puzzleball/Title.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/base/RisingMark.h"

using namespace stage;

namespace puzzleball
{

// The king has to cross five straits, each within a time limit. The clock runs on while he walks.
class PuzzleBall : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x1A6887;
        scene({.background = "strait",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "tex_water", .color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0});
    }

    void newLevel() override
    {
        play(SoundManager::SHUFFLE);
        startClock(secondsForLevel(30, 10, 60));
    }

    // Shows the points in small type, since a large number would hide the king.
    void onUpdateScore(const Event& event) override
    {
        _score += BONUS_SCORE;
        const auto label =
            make<Text>("+" + std::to_string(BONUS_SCORE), TextStyle{.size = 48, .font = "Playtime"});
        add<RisingMark>(label, 90)->setPosition(*placeOf(event));
    }

    void onLevelComplete(const Event&) override
    {
        constexpr double LOOK_TIME = 1;
        winLevel(CORRECT_SCORE, NO_LEVELS, LOOK_TIME);
    }

private:
    static constexpr int NO_LEVELS = 5;
    static constexpr int CORRECT_SCORE = 100, BONUS_SCORE = 10;
};
const Registration<PuzzleBall> REGISTRATION{"composition.puzzleball.PuzzleBall"};

} // namespace puzzleball
