#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"
#include "stage/data/TextFile.h"
#include "stage/data/Xml.h"
#include "stage/draw/Painter.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cstdlib>
#include <limits>
#include <malloc.h>
#include <map>

using namespace stage;

namespace
{

// The class names of all games, such as "RarozUzi", with their numbers.
std::map<std::string, int> gameNumbers()
{
    std::map<std::string, int> gameNumbers;
    const auto policy = Xml::parse(readTextFile("assets/main/policy.xml").value());
    for (const Xml& activity : policy->child("source").children("activity"))
    {
        const std::string name = activity.attribute("className");
        gameNumbers[name.substr(name.rfind('.') + 1)] = activity.integer("no");
    }
    return gameNumbers;
}

// Reads a number from an environment variable. tools/shake sets the playing time and the random seed this
// way.
int setting(const char* name, int fallback)
{
    const char* const value = std::getenv(name);
    return value ? std::atoi(value) : fallback;
}

class EveryGame : public testing::TestWithParam<std::pair<const std::string, int>>
{
protected:
    static void SetUpTestSuite()
    {
        app = std::make_unique<PlayedApp>(setting("PLAY_SEED", 1));
        Stage::get().steps().every(1,
                                   []
                                   {
                                       Painter painter;
                                       Stage::get().draw(painter);
                                   });
    }
    static void TearDownTestSuite() { app = nullptr; }

    void leave()
    {
        Stage::get().pressBack();
        app->player.wait(1);
        EXPECT_TRUE(app->driver.state()["class"].isNull());
    }

    static inline std::unique_ptr<PlayedApp> app; // loaded once for all games
    const int gameNumber = GetParam().second;
};

} // namespace

TEST_P(EveryGame, BearsAnyTouch)
{
    const int seconds = setting("PLAY_SECONDS", 10);
    app->driver.open(gameNumber);
    app->player.tap("Instructions");
    app->player.wait(2.5);
    do
        for (int i = 0; i < seconds && app->driver.isAt("instruction"); ++i)
            app->player.touchSomething();
    while (app->driver.isAt("instruction") && app->driver.skipScene());
    leave();

    const double end = Stage::get().now() + seconds;
    do
    {
        app->driver.play(gameNumber);
        app->driver.playAtRandom(seconds);
        leave();
    } while (Stage::get().now() < end);
}

// The result's page takes a second to slide in. What the page does on arrival must not affect a run that has
// begun meanwhile.
TEST_P(EveryGame, CanBeReplayedWhileItsResultArrives)
{
    struct Activity : BaseActivity
    {
        static void end(BaseActivity& activity) { (activity.*&Activity::endRun)({}); }
    };
    app->driver.play(gameNumber);
    Activity::end(*app->activity());
    ASSERT_TRUE(app->player.waitFor([] { return app->driver.isAt("game_over"); }, 10));
    app->player.wait(0.95);
    app->player.tap("Replay");
    ASSERT_TRUE(app->player.waitFor([] { return app->driver.isAt("play"); }, 5));
    app->player.wait(2);
    app->driver.playAtRandom(3);
    leave();
}

// A leak grows with every launch. Glyphs that are drawn for the first time also stay in memory, but their
// number is limited.
TEST_P(EveryGame, GivesBackAllItsMemory)
{
    constexpr long ALLOCATOR_CACHE_SIZE = 6000; // bytes that the allocator may keep
    const auto usedBytes = []
    {
        const auto memory = mallinfo2();
        return static_cast<long>(memory.uordblks + memory.hblkhd);
    };
    constexpr int WARM_UP_COUNT = 2;
    long minGrowth = std::numeric_limits<long>::max();
    for (int i = 0; i < 10 && minGrowth > ALLOCATOR_CACHE_SIZE; ++i)
    {
        const long bytesBefore = usedBytes();
        app->driver.play(gameNumber);
        leave();
        if (i >= WARM_UP_COUNT)
            minGrowth = std::min(minGrowth, usedBytes() - bytesBefore);
    }
    EXPECT_LE(minGrowth, ALLOCATOR_CACHE_SIZE);
}

INSTANTIATE_TEST_SUITE_P(Games, EveryGame, testing::ValuesIn(gameNumbers()),
                         [](const auto& game) { return game.param.first; });
