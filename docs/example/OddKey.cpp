#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"

using namespace stage;

namespace oddkey
{

// A row of keys. One is a little brighter: the player has to touch that key.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

protected:
    void prepare(int level) override
    {
        removeChildren();
        const int keyCount = document().level(level)["keys"].integer();
        const int oddIndex = Stage::get().random().below(keyCount);
        for (int i = 0; i < keyCount; ++i)
            addKey(i, i == oddIndex);
        BaseDashBoard::fitBelow(*this);
    }

private:
    void addKey(int index, bool isOdd)
    {
        const auto key = add<Button>(150.f, 150.f, isOdd ? 0xFFD02F : 0xF39A12);
        key->setX(170.f * index);
        key->onTriggered([this, isOdd] { report(LEVEL_COMPLETE, isOdd); });
    }
};

// The player solves as many levels as possible in a minute: ten points for each, five off for a wrong key.
class OddKey : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.background = "paper",
               .layout = PlayScreen::Layout::TILED,
               .tint = 0x00654C,
               .boxes = {levelBox(), timeBox(), scoreBox()}});
        board<Game>();
    }

    void newRun() override { startClock(60); }

    void onLevelComplete(const Event& event) override
    {
        _currLevel += addScore(event, 10, -5);
        nextLevel(0.5, 0.5);
    }
};
const Registration<OddKey> REGISTRATION{"attention.oddkey.OddKey"};

} // namespace oddkey
