/*
 * Drives a whole run of a small activity inside a simulated app and checks what becomes of points,
 * clock and board when events come late, at the end or during a pause. The fixture writes a policy
 * and assets, starts the app, and play() launches the activity and returns once its board has had
 * its first init. From there a test raises events on the board, lets simulated time pass, and
 * reads the outcome from the activity's progress, the stored records or the board's own counters.
 * The clock of a run is 20 seconds, which is the base of the times used below.
 */
#include "app/view/base/BaseRun.h"

#include "app/SceneManager.h"
#include "app/view/base/BaseActivity.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// A board that does as the test says.
class Game : public BaseGame
{
public:
    using BaseGame::BaseGame;

    // Static, because the activity makes the board itself and a test must set this before play().
    // It outlives a test, so the fixture's constructor sets it back to 0.
    static inline double arrivalTime = 0;
    bool isInTheAir = false;
    int initCount = 0, clearCount = 0, tickCount = 0;
    std::vector<Touch::Phase> touchPhases;

    using BaseGame::raiseAfter;
    void report(const char* event, const char* result) { raise(event, {{"result", result}}); }
    void scoreAt(Point place) { raise(UPDATE_SCORE, {{"result", SUCCESS}, {"x", place.x}, {"y", place.y}}); }

protected:
    void initViews() override
    {
        add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE);
        onTouch([this](const Touch& touch) { touchPhases.push_back(touch.phase); });
    }
    void prepare(int) override
    {
        // Grows only while the board's time runs, so two readings some time apart tell a going
        // board from a halted one.
        everyTick([this](double) { ++tickCount; });
        if (arrivalTime > 0)
            arriveIn(arrivalTime);
    }
    void init(int) override { ++initCount; }
    void clearGame() override { ++clearCount; }
    // While this is true, a run that is out of time stays in "closing" and the board goes on.
    bool isLanding() const override { return isInTheAir; }
};

class Sample : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

    Ref<Game> game;
    int newLevelCount = 0;

protected:
    void initView() override
    {
        scene({});
        game = board<Game>();
    }
    void newRun() override { startClock(20); }
    void newLevel() override { ++newLevelCount; }
    void onUpdateScore(const Event& event) override { addScore(event, 10, -5); }
    // DRAW leaves by winLevel(), which gives 100 points and then the seconds left. The other
    // results stop the clock here first, so that no time is lost until the next deal.
    void onLevelComplete(const Event& event) override
    {
        if (event["result"] == Game::DRAW)
            return winLevel(100, 2);
        stopClock();
        event["result"] == Game::SUCCESS ? nextLevel(0.2, 0.4) : retryLevel();
    }
};
// Must equal the className in the fixture's policy, by which the app finds the class.
const Registration<Sample> REGISTRATION{"attention.run.Sample"};

class BaseRunTest : public testing::Test
{
protected:
    // The policy and the assets are written before start(), so that the app finds them when it
    // comes up.
    BaseRunTest()
    {
        Game::arrivalTime = 0;
        world.writeAsset("main/policy.xml", R"(<data version="1"><source><activity no="1"
            className="attention.run.Sample" data="data=run_data"/></source>
            <curriculum/><calendar/><badges/></data>)");
        world.writeGameAssets("attention/run");
        world.start();
        world.passTime(4);
    }
    // Can be called again in one test: each launch brings a new board whose initCount starts at 0,
    // so waiting for 1 means the first deal of this launch.
    void play()
    {
        ASSERT_EQ(AppDriver(world.app()).launch(1), "");
        Player player;
        player.until("Play");
        player.tap("Play");
        ASSERT_TRUE(player.waitFor([this] { return game().initCount == 1; }));
    }
    // The cast holds only while the launched activity is the open one, so call this, and the
    // helpers built on it, after play().
    Sample& activity() { return static_cast<Sample&>(*world.app().sceneManager().activity()); }
    Game& game() { return *activity().game; }
    int progress(const char* key) { return activity().progress()[key].integer(); }
    std::string state() { return activity().progress()["state"].text(); }

    AppWorld world;
};

} // namespace

TEST_F(BaseRunTest, HaltsTheBoardAtItsEndOnceAllHasLanded)
{
    play();
    game().isInTheAir = true;
    ASSERT_TRUE(Player().waitFor([this] { return state() == "closing"; }, 25));
    const int ticksBefore = game().tickCount;
    world.passTime(0.5);
    EXPECT_GT(game().tickCount, ticksBefore);
    // Both reports come after the clock's end but before the landing. The 10 points still count,
    // while the completed level deals no new one: newLevelCount stays at 1.
    game().report(Game::UPDATE_SCORE, Game::SUCCESS);
    game().report(Game::LEVEL_COMPLETE, Game::SUCCESS);
    game().isInTheAir = false;
    world.passTime(0.1);
    const int ticksAtLanding = game().tickCount;
    world.passTime(1);
    EXPECT_EQ(game().tickCount, ticksAtLanding);

    ASSERT_TRUE(Player().waitFor([this] { return state() == "game_over"; }));
    EXPECT_EQ(game().clearCount, 0); // the result's page is still coming
    world.passTime(1.1);
    EXPECT_EQ(game().clearCount, 1);
    EXPECT_EQ(activity().best()->score, 10);
    EXPECT_EQ(activity().newLevelCount, 1);
}

TEST_F(BaseRunTest, CountsDecidedPointsForPlayersWhoLeaveBeforeSeeingThem)
{
    // Bound once and read after each run, so it has to be the live record and not a copy.
    const Json& record = LMS::getInstance().load({"attention", "Sample"});
    for (const double delay : {0.1, 1.5, 2.5}) // before, between and after the two events raised below
    {
        play();
        // Level 2 is the last one, so the DRAW below ends the run, and leaving then counts as a
        // finished run.
        activity().beginAt(2);
        activity().restart();
        world.passTime(1.5);
        const int scoreBefore = record["totalScore"].integer(), time = progress("time");
        game().raiseAfter(2, Game::LEVEL_COMPLETE, {{"result", Game::DRAW}});
        game().raiseAfter(1, Game::UPDATE_SCORE, true);
        world.passTime(delay);
        Stage::get().pressBack();
        // 10 for the score event, 100 for the level and a point for each second left. The time was
        // read before the delay, so the clock may have taken up to 3 seconds off by now.
        EXPECT_NEAR(record["totalScore"].integer() - scoreBefore, 10 + 100 + time, 3) << delay;
        world.passTime(1);
    }
    EXPECT_EQ(record["noRuns"], 3);

    play();
    // At level 1, the decided event leaves the run unfinished, so noRuns stays at 3.
    game().raiseAfter(2, Game::LEVEL_COMPLETE, true); // would win a level, but not end the run
    Stage::get().pressBack();
    EXPECT_EQ(record["noRuns"], 3);
}

TEST_F(BaseRunTest, KeepsDecidedPointsWhenTheAppIsPutAway)
{
    play();
    activity().beginAt(2);
    activity().restart();
    world.passTime(1.5);
    // Due in 2 seconds, but the app is put away at once: the 100 points and the seconds left must
    // be in the stored run without the event having been shown.
    game().raiseAfter(2, Game::LEVEL_COMPLETE, {{"result", Game::DRAW}});
    Stage::get().deactivate();
    EXPECT_EQ(LMS::getInstance().db()["closingRun"]["score"], 100 + progress("time"));
    Stage::get().activate();
}

TEST_F(BaseRunTest, KeepsPointsThatLandAfterItsEnd)
{
    play();
    game().isInTheAir = true;
    ASSERT_TRUE(Player().waitFor([this] { return state() == "closing"; }, 25));
    // Reads the database anew at each call, as the stored score changes while the board lands.
    const auto keptScore = [] { return LMS::getInstance().db()["closingRun"]["score"]; };
    EXPECT_EQ(keptScore(), 0);
    game().report(Game::UPDATE_SCORE, Game::SUCCESS);
    world.passTime(0.1);
    EXPECT_EQ(keptScore(), 10);
}

TEST_F(BaseRunTest, CountsAtTheEndOfTheClockWhatWasDoneInTime)
{
    play();
    world.passTime(19);
    // Raised at 19 seconds and due at 21, one second past the clock's end at 20. It was decided in
    // time, so its 10 points are there as soon as the run is closing.
    game().raiseAfter(2, Game::UPDATE_SCORE, true);
    ASSERT_TRUE(Player().waitFor([this] { return state() == "closing"; }, 2));
    EXPECT_EQ(progress("score"), 10);
    const int ticksBefore = game().tickCount;
    world.passTime(0.5);
    EXPECT_GT(game().tickCount, ticksBefore); // the board goes on until the player has seen the last points
    world.passTime(1);
    const int ticksWhenSeen = game().tickCount;
    world.passTime(0.3);
    EXPECT_EQ(game().tickCount, ticksWhenSeen);
    // Still 10 after the event's own time has passed: it isn't counted twice.
    EXPECT_EQ(progress("score"), 10);
}

TEST_F(BaseRunTest, LetsShortMovesEndBeforeItStops)
{
    play();
    const auto piece = game().add<Quad>(10.f, 10.f), slowPiece = game().add<Quad>(10.f, 10.f);
    ASSERT_TRUE(Player().waitFor([this] { return progress("time") == 1; }, 25));
    // Leaves about 0.3 seconds on the clock. The two short moves take 0.6 + 0.4 = 1 second, so
    // they end about 0.7 seconds after the clock, and the second one starts only after its end.
    // The move of 10 seconds is cut off instead.
    world.passTime(0.7);
    Stage::get().press({640, 400});
    piece->tween(0.6, {.x = 100, .then = [&] { piece->tween(0.4, {.y = 100}); }});
    slowPiece->tween(10, {.x = 100});
    ASSERT_TRUE(Player().waitFor([this] { return state() == "closing"; }, 1));
    // The pause falls into the closing. Its 2 seconds must not use up the time that the short
    // moves still need.
    activity().pause();
    world.passTime(2);
    activity().resume();
    world.passTime(1);
    EXPECT_EQ(piece->position(), (Point{100, 100}));
    EXPECT_EQ(game().touchPhases.back(), Touch::Phase::CANCELLED);
    const float stoppedX = slowPiece->x();
    world.passTime(0.5);
    EXPECT_EQ(slowPiece->x(), stoppedX);
}

TEST_F(BaseRunTest, DealsTheNextLevelOnceTheResultHasBeenSeen)
{
    play();
    world.passTime(19);
    // Due about 1 second after the clock shows 0. So 0.9 seconds later the old level is still
    // there, and 1.7 seconds later the next one has been dealt.
    game().raiseAfter(2, Game::LEVEL_COMPLETE, true);
    ASSERT_TRUE(Player().waitFor([this] { return progress("time") == 0; }, 2));
    world.passTime(0.9);
    EXPECT_EQ(game().initCount, 1);
    world.passTime(0.8);
    EXPECT_EQ(game().initCount, 2);
}

TEST_F(BaseRunTest, BeginsALevelWhenItsPiecesAreInPlace)
{
    Game::arrivalTime = 1.5;
    play();
    world.passTime(3.1);
    const int time = progress("time");
    // 3.1 seconds have passed since init(), not since the pieces set out, so three whole seconds
    // are gone.
    EXPECT_EQ(time, 20 - 3); // the clock started with the level

    // SUCCESS moves on and raises newLevelCount from 1 to 2. FAIL deals the same level again
    // without newLevel(), so the count stays at 2.
    for (const auto& [result, newLevelCount] : {std::pair{Game::SUCCESS, 2}, {Game::FAIL, 2}})
    {
        const int initCount = game().initCount;
        game().report(Game::LEVEL_COMPLETE, result);
        game().report(Game::LEVEL_COMPLETE, result); // the second report is ignored
        world.passTime(1.4);
        EXPECT_EQ(game().initCount, initCount);
        world.passTime(0.5);
        EXPECT_EQ(game().initCount, initCount + 1);
        EXPECT_EQ(progress("time"), time); // the clock stood still meanwhile
        EXPECT_EQ(activity().newLevelCount, newLevelCount);
    }
    world.passTime(1);
    EXPECT_EQ(progress("time"), time - 1);
}

TEST_F(BaseRunTest, TurnsTheSecondsLeftIntoPoints)
{
    play();
    int expectedScore = 0;
    for (int level = 1; level <= 2; ++level)
    {
        EXPECT_EQ(progress("level"), level);
        const int time = progress("time");
        game().report(Game::LEVEL_COMPLETE, Game::DRAW);
        world.passTime(0.5);
        // The 100 points come first and the seconds follow. With 20 seconds left, the score would
        // go from 100 to 120.
        EXPECT_EQ(progress("score"), expectedScore + 100);
        expectedScore += 100 + time;
        world.passTime(2);
        EXPECT_EQ(progress("score"), expectedScore);
    }
    world.passTime(1);
    EXPECT_EQ(state(), "game_over");
}

TEST_F(BaseRunTest, ShowsPointsWhollyWhereverTheyAreWon)
{
    play();
    // Points won at the left and right edges must still be drawn inside the stage and not above y
    // = 64. The text moves, so it is measured three times, 0.3 seconds apart.
    for (const Point corner : {Point{0, 64}, {Stage::WIDTH, 64}})
    {
        game().scoreAt(corner);
        for (int i = 0; i < 3; ++i)
        {
            const Node* const pointsText = Player().find("+10");
            ASSERT_TRUE(pointsText);
            const Rect box = pointsText->boundsIn(activity());
            EXPECT_TRUE(box.x >= 0 && box.right() <= Stage::WIDTH && box.y >= 64);
            world.passTime(0.3);
        }
        world.passTime(0.2);
    }
}

TEST_F(BaseRunTest, SharesOneObjectBetweenBoardAndActivity)
{
    struct Deck
    {
        explicit Deck(GameContent& content) : name(content.document.nickname()) {}
        std::string name;
    };
    play();
    // Whoever asks first makes the object from the content. The activity then gets the same one,
    // with the board's change in it.
    game().shared<Deck>().name += "'s";
    EXPECT_EQ(activity().shared<Deck>().name, "Sample's");
}

TEST_F(BaseRunTest, TakesTheFingerOffTheBoardWithEachDeal)
{
    play();
    Stage::get().press({400, 400});
    Stage::get().move({500, 400});
    world.passTime(0.1);
    game().report(Game::LEVEL_COMPLETE, Game::SUCCESS);
    world.passTime(1);
    // The finger is still down, but the deal has cancelled its touch, so neither this move nor the
    // release reaches the new level.
    Stage::get().move({600, 400});
    world.passTime(0.1);
    Stage::get().release();
    world.passTime(0.1);
    using enum Touch::Phase;
    EXPECT_EQ(game().touchPhases, (std::vector{BEGAN, MOVED, CANCELLED}));
}

TEST_F(BaseRunTest, GoesOnAfterAPauseInEveryWay)
{
    play();
    game().report(Game::UPDATE_SCORE, Game::SUCCESS);
    // Half a second away from a change of the clock, so that the 0.1 seconds after closing the
    // instructions don't alter the progress.
    world.passTime(3.5);
    const Json progressBefore = activity().progress();
    activity().pause();
    activity().howToPlay();
    world.passTime(5);
    EXPECT_EQ(state(), "instruction");
    Player().tap("close");
    world.passTime(0.1);
    EXPECT_EQ(activity().progress(), progressBefore);
    world.passTime(1);
    EXPECT_EQ(progress("time"), progressBefore["time"].integer() - 1);

    activity().pause();
    activity().restart();
    world.passTime(1.5);
    EXPECT_EQ(activity().progress(),
              Json::parse(R"({"state":"play","level":1,"trial":1,"score":0,"time":20})"));
    // Only the restart dealt again. The visit to the instructions left the board as it was.
    EXPECT_EQ(game().initCount, 2);
}
