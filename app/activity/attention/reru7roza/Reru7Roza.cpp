#include "app/activity/attention/shared/RoadGame.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/base/BaseTitle.h"
#include "stage/Stage.h"
#include "stage/display/TiledImage.h"

using namespace stage;

namespace reru7roza
{

class Game : public attention::RoadGame
{
public:
    explicit Game(Ref<GameContent> content)
        : RoadGame(std::move(content),
                   {.vehicle = "car_", .topSpeed = 15, .canHitLate = true, .hasHeadlights = true})
    {
    }

protected:
    void prepare(int level) override
    {
        RoadGame::prepare(level);
        if (isInstruction()) // the how-to-play explains the sign before the car starts
            showNextSign();
    }
    void onHit(bool) override
    {
        play(SoundManager::SELECT);
        raise(UPDATE_SCORE, true); // counts only in the how-to-play; the game gives no points
    }
};

// The car on the road to the sea, below the moon.
class Title : public BaseTitle
{
public:
    using BaseTitle::BaseTitle;

protected:
    void initScreenShot() override
    {
        constexpr float BEACH_HEIGHT = 60, SKY_HEIGHT = 500;
        const float height = Stage::get().height(), shoreY = height / 4 - BEACH_HEIGHT;
        const auto sky = _scenery->add<Image>(texture("sky"));
        const float left = (Stage::WIDTH - sky->width()) / 2;
        sky->setPosition(left, shoreY - SKY_HEIGHT);
        const auto mountain = texture("mountain");
        _scenery->add<TiledImage>(mountain, Stage::WIDTH, mountain->height())
            ->setY(shoreY - mountain->height());
        const auto land = _scenery->add<Image>(texture("land"));
        land->setSize(land->width(), height - shoreY);
        land->setPosition(left, shoreY);
        const auto car = _screenshot->add<Image>(texture("car_1"));
        car->setPosition(Stage::WIDTH / 2, height / 4 - car->height());
        const auto road = _scenery->add<attention::Road>(content(), 0);
        road->setPosition(car->bounds().center().x, shoreY + road->height());
        road->setScale(2, 1); // wider, since the car is near
    }
};

// A prototype: a drive by night that gives no points and never ends.
class Reru7Roza : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        constexpr Color BG_COLOR = 0x003643;
        scene({.tint = BG_COLOR, .boxes = {levelBox(), timeBox(), scoreBox()}, .paper = {.color = BG_COLOR}});
        board<Game>();
        title<Title>();
        howToPlay({.captionY = 0, .scenes = {{}, {}, {.isPractice = true, .gainsToSolve = 2}, {}}});
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = TIME_LIMIT;
    }

private:
    static constexpr int TIME_LIMIT = 100; // only shown: no clock runs
};
const Registration<Reru7Roza> REGISTRATION{"attention.reru7roza.Reru7Roza"};

} // namespace reru7roza
