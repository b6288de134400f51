#include "app/activity/composition/pipering/Game.h"
#include "app/activity/composition/pipering/Title.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace pipering
{

// Level 1 asks for one ring of pipes, level 2 for two, up to five. The longer a ring, the more it counts. A
// block that can't be set down in time ends the run.
class Pipering : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x552211;
        _board = board<Game>();
        const auto ringCountText = [this]
        { return std::to_string(_board->ringCount()) + " / " + std::to_string(_currLevel); };
        scene({.background = "boiler_room",
               .boxes = {{"GOAL", ringCountText}, timeBox(), scoreBox()},
               .paper = {.picture = "wood6", .color = BG_COLOR}});
        title<Title>();
        howToPlay({.scale = 0.75f,
                   .startsAfter = 1,
                   .scenes = {{.level = Game::EXAMPLE_LEVEL}, {.isPractice = true}, {}}});
    }

    void newLevel() override { play(SoundManager::SHUFFLE); }

    void onUpdateScore(const Event& event) override
    {
        if (event.data.has("time"))
            _remainedTime = event["time"].integer();
        else
            addScore(10 * (event["pipes"].integer() + 1), placeOf(event));
    }

    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == BaseGame::FAIL || _currLevel == NO_LEVELS)
            return endRun();
        ++_currLevel;
        // Shows the new clock at once; it starts with the first block.
        _remainedTime = document().level(_currLevel)["seconds"].integer();
        nextLevel(0, 1);
    }

private:
    static constexpr int NO_LEVELS = 5;

    Ref<Game> _board;
};
const Registration<Pipering> REGISTRATION{"composition.pipering.Pipering"};

} // namespace pipering
