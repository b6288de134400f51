/*
 * Runs the whole app in an AppWorld and checks what outlasts a single screen: the stores, the way
 * into and out of activities, the back key, the search for updates and the loads that wait for the
 * network. A small Sample activity takes the place of a real game and counts its instances and
 * ticks, so that leftovers become visible. The fixture writes the policy and the assets first, and
 * start() then brings the app to a home menu that can be touched. A second start() in the same
 * test is a restart that finds the data stored by the first.
 */
#include "app/SceneManager.h"

#include "app/view/base/BaseActivity.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

#include <set>

using stage::Json;
using stage::Stage;
using stage::Xml;

namespace
{

// Both counters are shared by the tests of this file. activityCount returns to zero by itself when
// the instances are destroyed, but tickCount has to be reset before it is measured.
int activityCount = 0;
int tickCount = 0;

// An activity that counts its instances and its ticks.
class Sample : public BaseActivity
{
public:
    explicit Sample(const GameData& gameData) : BaseActivity(gameData)
    {
        ++activityCount;
        // The callback uses no member of the activity, so a tick that outlived its activity would
        // still be counted instead of touching a destroyed object.
        everyTick([](double) { ++tickCount; });
    }
    ~Sample() override { --activityCount; }

protected:
    void initView() override { board<BaseGame>(); }
};
// The name must equal the className in POLICY. The policy's second activity has no such
// registration here, which makes its launch fail.
const Registration<Sample> REGISTRATION{"attention.sample.Sample"};

// The data attribute is a query string. Its asset and data entries reach the game data, while
// "more" does not, as AnActivitysFolderFollowsFromItsClass shows. The single curriculum day holds
// both activities.
constexpr const char* POLICY = R"(<data version="1">
    <source>
        <activity no="1" className="attention.sample.Sample" fullscore="100" data="asset=SampleAssets&amp;data=sample_data&amp;more=../x"/>
        <activity no="2" className="attention.gone.Gone" fullscore="100" data=""/>
    </source>
    <curriculum><day>1,2</day></curriculum><calendar/><badges/></data>)";

class SceneManagerTest : public testing::Test
{
protected:
    SceneManagerTest()
    {
        world.writeAsset("main/policy.xml", POLICY);
        world.writeGameAssets("attention/sample");
    }

    void start(stage::Date today = {2021, 3, 5})
    {
        world.start(today);
        world.passTime(4.5);
    }
    std::string runningClass() { return AppDriver(world.app()).state()["class"].text("none"); }
    // Needs a started app, since the result of find is dereferenced unchecked.
    stage::Node& home() { return *world.app().sceneManager().find("home"); }

    AppWorld world;
};

} // namespace

TEST_F(SceneManagerTest, FirstStartFillsTheStores)
{
    start();
    const Json store = AppDriver(world.app()).store();
    EXPECT_EQ(store["keys"]["installDate"].text(), "2021-3-5");
    EXPECT_EQ(store["keys"]["lastUpdateDate"].text(), "2021-3-5");
    EXPECT_EQ(store["keys"]["clientid"].text().size(), 36u);
    EXPECT_EQ(store["keys"]["fitTestNo"].integer(-1), 0);
    EXPECT_EQ(store["learning"]["today"].text(), "2021-3-5");
    // The calendar counts months from 0, so March is 2, whereas the stored dates write it as 3.
    // The challenge has an entry for each of March's 31 days, though the curriculum lists just one
    // day.
    EXPECT_EQ(store["calendar"]["month"].integer(), 2);
    EXPECT_EQ(store["calendar"]["challenge"].size(), 31u);
    EXPECT_EQ(store["calendar"]["challenge"][0]["activity"][1]["no"].integer(), 2);
    EXPECT_TRUE(home().isTouchable());

    // A start on the next day moves lastUpdateDate alone among these values. The client's id, the
    // install date and the month's calendar must survive it.
    start({2021, 3, 6});
    const Json laterStore = AppDriver(world.app()).store();
    EXPECT_EQ(laterStore["keys"]["clientid"], store["keys"]["clientid"]);
    EXPECT_EQ(laterStore["keys"]["installDate"].text(), "2021-3-5");
    EXPECT_EQ(laterStore["keys"]["lastUpdateDate"].text(), "2021-3-6");
    EXPECT_EQ(laterStore["calendar"], store["calendar"]);
}

TEST_F(SceneManagerTest, ANewMonthClearsLastMonthsRankingKeyOnTheDiskToo)
{
    start();
    LMS::getInstance().setRankingKey("March's");
    start({2021, 4, 1});
    // The second start in April reads the store again. Had the key been cleared in memory only, it
    // would come back from the disk here.
    start({2021, 4, 2});
    EXPECT_FALSE(LMS::getInstance().db().has("firebase_key"));
}

TEST_F(SceneManagerTest, TheFitTestLapsesAtTheSeventhStart)
{
    // The fit test is never taken here, so the flag can only come from counting starts: it stays
    // false for six and turns true at the seventh.
    for (int i = 1; i <= 6; ++i)
    {
        start();
        EXPECT_FALSE(ResourceManager::getInstance().appSO()["fitTestFinished"].boolean()) << i;
    }
    start();
    EXPECT_TRUE(ResourceManager::getInstance().appSO()["fitTestFinished"].boolean());
}

TEST_F(SceneManagerTest, EveryWayOutOfAnActivityLeavesNothingBehind)
{
    start();
    // Looks the activity up at each call, because every launch makes a new one. It may be called
    // only while an activity runs.
    const auto activity = [this]() -> BaseActivity& { return *world.app().sceneManager().activity(); };
    const auto choose = [this](const char* choice) {
        world.app().sceneManager().find("pause")->raise("change", {{"type", choice}});
    };
    // Each way is tried on a fresh launch. The last two go through the pause menu, which hides the
    // activity before it is left.
    const std::function<void()> waysOut[] = {
        [&] { activity().raise(BaseActivity::ACTIVITY_COMPLETE); },
        [&] { activity().quit(); },
        [&] { Stage::get().pressBack(); },
        [&]
        {
            activity().pause();
            EXPECT_FALSE(activity().isVisible());
            choose("quit");
        },
        [&]
        {
            activity().pause();
            Stage::get().pressBack();
        },
    };
    constexpr double LOADING_TIME = 0, TITLE_TIME = 2;
    // With 0 the activity is left right after its launch, before any time has passed for it. Two
    // seconds later it has got further, and other things may need clearing up.
    for (const double moment : {LOADING_TIME, TITLE_TIME})
        for (const auto& leave : waysOut)
        {
            // An empty string means success. The test must stop on a failure, as most of the ways
            // out would dereference an activity that isn't there.
            ASSERT_EQ(AppDriver(world.app()).launch(1), "");
            EXPECT_EQ(runningClass(), "Sample");
            EXPECT_FALSE(home().isVisible());
            world.passTime(moment);
            leave();
            EXPECT_EQ(runningClass(), "none");
            // A short while is allowed for the removal. Only then is the count reset, so that
            // ticks from the activity's rightful life don't matter and a single later one fails
            // the test.
            world.passTime(0.1);
            tickCount = 0;
            world.passTime(1);
            EXPECT_EQ(tickCount, 0);
            EXPECT_EQ(activityCount, 0);
            EXPECT_TRUE(home().isVisible() && home().isTouchable());
            EXPECT_FALSE(world.app().sceneManager().find("pause")->isVisible());
        }
}

TEST_F(SceneManagerTest, AnActivitysFolderFollowsFromItsClass)
{
    start();
    home().raise("launch_activity", {{"no", "1"}, {"source", "allgames"}});
    // The class "attention.sample.Sample" gives the path "attention/sample" and the activity's
    // name "Sample". The source comes from the event that launched it.
    EXPECT_EQ(world.app().sceneManager().activity()->gameData(),
              (GameData{{"activity", "Sample"},
                        {"asset", "SampleAssets"},
                        {"assetPath", "attention/sample"},
                        {"data", "sample_data"},
                        {"source", "allgames"}}));
    // A launch is refused while another activity runs.
    EXPECT_NE(AppDriver(world.app()).launch(1), "");
    Stage::get().pressBack();

    // The policy has no activity 0 or 81, and the class of activity 2 isn't registered. A failed
    // launch must leave the home menu usable.
    for (const int no : {0, 2, 81})
    {
        EXPECT_NE(AppDriver(world.app()).launch(no), "");
        world.passTime(0.5);
        EXPECT_TRUE(home().isVisible() && home().isTouchable());
    }
}

TEST_F(SceneManagerTest, BackOnTheHomeMenuEndsTheApp)
{
    world.start();
    // This press comes before the home menu has had its time to appear, and must not end the app:
    // the launch below still works.
    Stage::get().pressBack();
    world.passTime(4.5);
    EXPECT_EQ(AppDriver(world.app()).launch(1), "");
    Stage::get().pressBack();
    world.passTime(0.2);
    Stage::get().pressBack(); // a second press, still meant for the game
    // By now 1.3 seconds have passed since the game was left, so an exit caused by the second
    // press would have shown.
    world.passTime(1.1);
    EXPECT_FALSE(Stage::get().hasExited());
    Stage::get().pressBack();
    // The exit takes effect between 0.9 and 1.1 seconds after the press on the home menu.
    world.passTime(0.9);
    EXPECT_FALSE(Stage::get().hasExited());
    world.passTime(0.2);
    EXPECT_TRUE(Stage::get().hasExited());
}

TEST_F(SceneManagerTest, LooksForUpdatesOnceADay)
{
    WebServer server(
        [](auto&) {
            return WebServer::Reply{200, R"({"version":"1.0.1","newgames":[{"Fern":"New"}]})"};
        });
    world.settings.set("manifestAddress", server.address() + "/kq.json");
    world.settings.set("version", "1.0");
    world.settings.set("storePage", "https://store.test");
    start();
    // The first day brings no request. The two starts on the next day share one.
    EXPECT_EQ(server.requests().size(), 0u);
    start({2021, 3, 6});
    start({2021, 3, 6});
    EXPECT_EQ(server.requests().size(), 1u);
    // The date now changes while the app stays open. Coming back from a game is enough for a new
    // request, but the second game on that day adds none.
    Stage::get().setDate({2021, 3, 7});
    for (int run = 0; run < 2; ++run)
    {
        AppDriver(world.app()).launch(1);
        world.app().sceneManager().activity()->quit();
        world.passTime(1);
    }
    EXPECT_EQ(server.requests().size(), 2u);

    // An update that is found during a game is announced after the game.
    world.start({2021, 3, 8});
    // The game begins earlier than start() would allow, so the reply arrives while it is running.
    world.passTime(2);
    EXPECT_EQ(AppDriver(world.app()).launch(1), "");
    world.passTime(3);
    EXPECT_EQ(server.requests().size(), 3u);
    EXPECT_FALSE(Player().sees("Update"));
    Stage::get().pressBack();
    world.passTime(0.5);
    EXPECT_TRUE(Player().sees("New  Fern"));
    std::string openedPage;
    Stage::get().onOpenPage([&openedPage](const std::string& address) { openedPage = address; });
    Player().tap("Update");
    EXPECT_EQ(openedPage, "https://store.test");
    EXPECT_FALSE(Player().sees("Update"));
}

TEST_F(SceneManagerTest, WaitingLoadsRunWheneverTheNetworkComesBack)
{
    std::atomic<int> status = 503;
    WebServer server([&](auto&) { return WebServer::Reply{status, ""}; });
    world.settings.set("probeAddress", server.address());
    start();
    int loadCount = 0;
    AppState::get().whenOnline(Stage::get().steps(), [&] { ++loadCount; });
    // The load runs each time the status turns to 200, hence twice in this sequence. Eleven
    // seconds are enough for the app to notice each change.
    for (const int newStatus : {200, 503, 200})
    {
        status = newStatus;
        world.passTime(11);
    }
    EXPECT_EQ(loadCount, 2);
}

TEST_F(SceneManagerTest, LoadsEachLeaderboardOnceAfterAChangeOfDay)
{
    std::atomic<int> status = 503;
    WebServer server([&](auto&) { return WebServer::Reply{status, "{}"}; });
    for (const char* const name : {"probeAddress", "databaseAddress"})
        world.settings.set(name, server.address());
    start({2021, 3, 5});
    // The day changes while the network is away, and the app is then woken. Both the new day and
    // the network's return could ask for the leaderboards, and together they must ask just once.
    Stage::get().setDate({2021, 3, 6});
    Stage::get().deactivate();
    Stage::get().activate();
    world.passTime(1);

    status = 200;
    world.passTime(11);
    // A multiset keeps repeated targets, so count shows a leaderboard that was requested twice.
    // Requests answered with 503 are counted too.
    std::multiset<std::string> loadedTargets;
    for (const WebServer::Request& request : server.requests())
        if (request.target.starts_with("/leaderboard/"))
            loadedTargets.insert(request.target);
    // Without this check the loop below would pass if nothing had been loaded.
    EXPECT_FALSE(loadedTargets.empty());
    for (const std::string& loadedTarget : loadedTargets)
        EXPECT_EQ(loadedTargets.count(loadedTarget), 1u) << loadedTarget;
}

TEST_F(SceneManagerTest, RemembersThatTheAppWasRated)
{
    world.settings.set("storePage", "https://store.test");
    start();
    std::string openedPage;
    Stage::get().onOpenPage([&openedPage](const std::string& url) { openedPage = url; });
    // Shows the question, taps the given answer and returns the flag stored after it. The question
    // must be gone after either answer.
    const auto answer = [this](const char* key)
    {
        world.app().sceneManager().find("rateme")->show();
        Player().tap(key);
        EXPECT_FALSE(Player().sees("Would you help us?"));
        return ResourceManager::getInstance().appSO()["rateDone"];
    };
    EXPECT_EQ(answer("Later"), Json(false));
    EXPECT_EQ(openedPage, "");
    EXPECT_EQ(answer("OK"), Json(true));
    EXPECT_EQ(openedPage, "https://store.test");
    // Once the app has been rated, a later refusal doesn't take the flag back.
    EXPECT_EQ(answer("Later"), Json(true));
}
