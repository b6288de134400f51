/*
 * Tests the fit test, a series of TEST_COUNT games that the app offers on its start until the
 * player has finished or ignored it. Quick stands in for all of these games and ends at once with
 * 50 points, so a test takes only a few taps. Progress is kept in appSO, and the tests call
 * start() again and again to check that it survives a restart. The last test covers Standing,
 * which rates a list of results without any screen.
 */
#include "app/view/fittest/FitTest.h"

#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/fittest/Bands.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A run that ends at once, with half of the full score.
class Quick : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;
    static constexpr int SCORE = 50;

protected:
    void initView() override
    {
        scene({});
        board<BaseGame>();
    }
    // Ends the run as soon as its first level is due, which needs no input from the player.
    void newLevel() override
    {
        addScore(SCORE);
        endRun();
    }
};
const Registration<Quick> REGISTRATION{"memory.quick.Quick"};

std::string policy()
{
    std::string testEntries;
    // The series needs one entry for each test, and they may all name the same game.
    for (int i = 0; i < fittest::TEST_COUNT; ++i)
        testEntries += R"(<activity no="1" data="data=quick_data"/>)";
    return R"(<data version="1"><source>
        <activity no="1" name="Quick" className="memory.quick.Quick" fullscore="100" data="data=quick_data"/>
        </source><curriculum><day>1</day></curriculum><calendar/><badges/><fittest>)"
        + testEntries + "</fittest></data>";
}

struct FitTestTest : testing::Test
{
    FitTestTest()
    {
        world.writeAsset("main/policy.xml", policy());
        world.writeGameAssets("memory/quick");
        start();
    }

    // Also serves as a restart: the app begins anew, but what it stored remains. The 6 seconds
    // bring the fit test's page into place.
    void start()
    {
        world.start();
        world.passTime(6);
    }
    static void tap(const char* what)
    {
        Player player;
        player.until(what, 10);
        player.wait(0.8); // until the page is nearly in its place
        player.tap(what);
    }
    // Waits up to 2 seconds for the text, unlike Player::sees(), which looks only at this moment.
    // A check that something is absent therefore takes the full time.
    static bool sees(const char* what)
    {
        return Player().waitFor([what] { return Player().sees(what); }, 2);
    }
    static Json storedValue(const char* key) { return ResourceManager::getInstance().appSO()[key]; }
    // Plays one test, from its title to its result.
    void playTest(const char* key)
    {
        tap(key);
        EXPECT_EQ(AppDriver(world.app()).state()["class"].text(), "Quick");
        tap("Play");
        tap("Next");
    }

    AppWorld world;
};

} // namespace

TEST_F(FitTestTest, GoesOnAfterAnyRestartAndEndsAtHome)
{
    EXPECT_TRUE(sees("Kestrel will train"));
    playTest("Let’s get started");
    // The default of -1 tells a missing number from the first test, whose number is 0.
    EXPECT_EQ(storedValue("fitTestNo").integer(-1), 0);
    EXPECT_TRUE(sees("at the GOOD level"));
    playTest("Play Next Test");
    playTest("Play Next Test");

    start();
    // Each of the three finished tests shows its score of 50, so the results were read back from
    // storage.
    EXPECT_EQ(Player().findAll("50").size(), 3u);
    EXPECT_TRUE(sees("at the GOOD level"));
    for (int i = 3; i < fittest::TEST_COUNT; ++i)
        playTest("Play Next Test");
    EXPECT_TRUE(sees("Fit Test is Finished"));
    // Playing all tests doesn't finish the fit test. That takes a look at the result, which hasn't
    // been opened yet.
    EXPECT_FALSE(storedValue("fitTestFinished").boolean());

    start();
    tap("Test Result");
    EXPECT_TRUE(storedValue("fitTestFinished").boolean());
    EXPECT_EQ(storedValue("fitTestScores"), Json::list(std::vector<Json>(fittest::TEST_COUNT, 50)));
    world.passTime(5);
    EXPECT_EQ(Player().findAll("50").size(), static_cast<std::size_t>(fittest::TEST_COUNT));
    tap("Start Training");
    world.passTime(2);
    EXPECT_FALSE(AppState::get().isFitTestMode);
    tap("Calendar");

    start();
    EXPECT_FALSE(sees("Kestrel Fit Test"));
}

TEST_F(FitTestTest, LapsesOnlyForPlayersWhoIgnoreIt)
{
    playTest("Let’s get started");
    for (int i = 1; i < fittest::TEST_COUNT; ++i)
    {
        // These restarts don't count as ignoring the fit test, because a test is played after each
        // of them.
        start();
        playTest("Play Next Test");
    }
    // The result is offered on six starts in a row without being opened. The seventh start no
    // longer shows it.
    for (int i = 0; i < 6; ++i)
    {
        start();
        EXPECT_TRUE(sees("Test Result")) << i;
    }
    start();
    EXPECT_FALSE(sees("Kestrel Fit Test"));
}

TEST_F(FitTestTest, CanBePausedAndLeft)
{
    tap("Let’s get started");
    world.passTime(2);
    BaseActivity& activity = *world.app().sceneManager().activity();
    activity.pause();
    EXPECT_TRUE(sees("Test Paused"));
    // The pause ends with the release, not with the press, so the touch that continues the game
    // can't also be a move in it.
    Stage::get().press({640, 400});
    EXPECT_FALSE(activity.isVisible());
    Stage::get().release();
    EXPECT_TRUE(activity.isVisible());

    // If a game can't go on, its test can be taken again.
    activity.quit();
    EXPECT_TRUE(sees("Let’s get started"));
    tap("Close");
    world.passTime(2);
    // A game that was quit leaves no score behind, so the same test is offered once more. Closing
    // the page doesn't finish the fit test either, and it returns on the next start.
    EXPECT_FALSE(storedValue("fitTestScores").isList());
    tap("Calendar");

    start();
    tap("Let’s get started");
    // Within a test, the back key leaves the app instead of leading to the home screen.
    Stage::get().pressBack();
    world.passTime(1.1);
    EXPECT_TRUE(Stage::get().hasExited());
}

TEST_F(FitTestTest, MakesWayForAGame)
{
    // Calls world.start() directly, because the fixture's start() would let the sliding page come
    // to rest.
    world.start();
    Player player;
    player.until("Kestrel will train"); // the fit test's page is still sliding in
    AppDriver driver(world.app());
    driver.open(1);
    player.tap("Play");
    EXPECT_TRUE(player.waitFor([&] { return driver.isAt("closing"); }));
}

TEST_F(FitTestTest, AResultCountsFromTheMomentItsRunEnds)
{
    const auto playToTheEnd = [this](const char* key)
    {
        tap(key);
        tap("Play");
        // At "closing" the run is over, but its result page hasn't been reached by a tap on
        // "Next".
        EXPECT_TRUE(Player().waitFor([this] { return AppDriver(world.app()).isAt("closing"); }));
    };
    playToTheEnd("Let’s get started");
    start(); // the app was closed before the result came
    playToTheEnd("Play Next Test");
    EXPECT_EQ(storedValue("fitTestScores"), Json::list({50, 50}));
    tap("Next");
    tap("Play Next Test");
    // The score was stored when the run ended. Going through the result page must not store it a
    // second time.
    EXPECT_EQ(storedValue("fitTestScores").size(), 2u);
}

TEST_F(FitTestTest, StartsAfreshWhenTheStoredScoresAreInvalid)
{
    // The first list holds two scores though no test has been played. The others have a score
    // above 100, a text instead of a number, and no list at all.
    for (const Json& scores : {Json::list({10, 20}), Json::list({101}), Json::list({"a"}), Json("10")})
    {
        ResourceManager::getInstance().appSO().set("fitTestScores", scores);
        // The restart reads what is stored, so the change must be written before it.
        ResourceManager::getInstance().appSO().flush();
        start();
        EXPECT_TRUE(sees("Let’s get started")) << scores.dump();
    }
}

TEST(StandingTest, SaysWhatTheRemainingTestsMustBring)
{
    struct Case
    {
        std::vector<double> results;
        int bandIndex, improvementPercent;
        bool isNextInReach;
    };
    // Band 0 is the highest: 70 reaches it, 60 is in band 1 and 30 in band 2. An improvement of 0
    // has two meanings, which isNextInReach tells apart. After two results of 100 the goal is in
    // reach without any improvement, whereas after a single 30 it is out of reach. After eight
    // results nothing is in reach any more.
    const Case cases[] = {{{70}, 0, 38, true},
                          {{60}, 1, 85, true},
                          {{30}, 2, 0, false},
                          {{90, 80, 75}, 0, 189, true},
                          {{45, 45, 45}, 1, 43, true},
                          {{100, 100}, 0, 0, true},
                          {std::vector<double>(5, 100), 0, 0, false},
                          {std::vector<double>(8, 70), 0, 0, false}};
    for (const auto& [results, bandIndex, improvementPercent, isNextInReach] : cases)
    {
        const fittest::Standing standing(results);
        EXPECT_EQ(standing.bandIndex, bandIndex) << results.front();
        EXPECT_EQ(standing.improvementPercent, improvementPercent) << results.front();
        EXPECT_EQ(standing.isNextInReach, isNextInReach) << results.front();
    }
}
