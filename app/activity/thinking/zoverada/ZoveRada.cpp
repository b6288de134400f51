#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace zoverada
{

// A lamp, and nobody in its light.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override
    {
        const auto lamp = add<Image>(texture("lamp"));
        lamp->setY((Stage::get().height() - lamp->height()) / 2);
        lamp->setTouchable(false);
    }
};

class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float ABOVE = 190; // the lamp's cord
        _scenery->add<Image>(texture("lamp"))->setY(-ABOVE);
    }
};

// An empty stage: the frame of a game with nothing to play in it. Its clock stands until the first pause
// ends.
class ZoveRada : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

    void resume() override
    {
        BaseActivity::resume();
        if (_remainedTime > 0)
            startClock(_remainedTime);
    }

protected:
    void initView() override
    {
        constexpr Color TINT = 0x003643;
        scene({.background = "empty_stage",
               .tint = TINT,
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.picture = "empty_stage", .color = TINT}});
        board<Game>();
        title<Title>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = 100;
    }

    void onTimeUp() override { endRun({.banner = 0}); }
};
const Announcement<ZoveRada> ANNOUNCEMENT{"thinking.zoverada.ZoveRada"};

} // namespace zoverada
