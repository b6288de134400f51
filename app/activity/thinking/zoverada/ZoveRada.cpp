#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"
#include "stage/display/Image.h"

using namespace stage;

namespace zoverada
{

// A rabbit in a hat, to look at: there is nothing to play.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void initViews() override
    {
        constexpr float HAT_OFFSET_Y = 290; // puts the hat in the spotlight
        const auto hat = add<Image>(texture("hat"));
        hat->alignPivot(0.5f, 1);
        hat->setPosition(Stage::WIDTH / 2, Stage::get().height() / 2 + HAT_OFFSET_Y);
        hat->setTouchable(false);
    }
};

class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        addBackground(-120);
        const auto hat = _screenshot->add<Image>(texture("hat"));
        hat->alignPivot(0.5f, 1);
        hat->setPosition(Stage::WIDTH / 2, Stage::get().height() / 4);
    }
};

// A game without anything to play. Its clock stands still until the first pause ends.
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
        scene({.background = "theatre",
               .boxes = {levelBox(), timeBox(), scoreBox()},
               .paper = {.color = TINT}});
        board<Game>();
        title<Title>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = 100;
    }

    void onTimeUp() override { endRun({.bannerTime = 0}); }
};
const Registration<ZoveRada> REGISTRATION{"thinking.zoverada.ZoveRada"};

} // namespace zoverada
