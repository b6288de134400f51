#include "app/activity/attention/shared/RoadGame.h"
#include "app/view/base/BaseActivity.h"

using namespace stage;

namespace reru7roza
{

class Game : public attention::RoadGame
{
public:
    explicit Game(Ref<GameContent> content)
        : RoadGame(std::move(content), {.vehicle = "car_", .topSpeed = 15, .meetsLate = true})
    {
    }

protected:
    void onMet(bool) override { play(SoundManager::SELECT); }
};

// An empty page: its captions wait for a game to explain.
class Instruction : public BaseInstruction
{
public:
    using BaseInstruction::BaseInstruction;

protected:
    void initController() override { scenes({}); }
};

// A prototype: a drive by night that counts nothing and never ends.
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
        instruction<Instruction>();
    }

    void newRun() override
    {
        play(SoundManager::SHUFFLE);
        _remainedTime = TIME_LIMIT;
    }

private:
    static constexpr int TIME_LIMIT = 100; // shown, not counted
};
const Announcement<Reru7Roza> ANNOUNCEMENT{"attention.reru7roza.Reru7Roza"};

} // namespace reru7roza
