/*
 * Plays a small two-level game inside the whole app and checks its course from loading to the
 * result under pauses, early exits, repeated taps, restarts and missing files. The fixture writes
 * the game's files, starts the world and launches the game. Tests then touch what is on the screen
 * through Player, let time pass in the world, and read the state from progress(). Results are
 * checked in LMS, in the policy document and in the stored files. playTo() expects a freshly
 * launched game and goes through the states in order.
 */
#include "app/view/base/BaseActivity.h"

#include "app/SceneManager.h"
#include "app/activity/ActivityHost.h"
#include "tests/support/AppWorld.h"
#include "tools/drive/AppDriver.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// The tests cannot reach the boards themselves, so these counters tell whether a board is still
// alive and whether it still runs.
int boardCount = 0;
int tickCount = 0;

// Each of the two levels is won by touching a word: "Win", or "Hurry", which also turns the seconds left into
// points.
class Game : public BaseGame
{
public:
    explicit Game(Ref<GameContent> content) : BaseGame(std::move(content)) { ++boardCount; }
    ~Game() override { --boardCount; }

protected:
    void init(int level) override
    {
        // init runs for each level, so the words of the level before have to go first. The level
        // in the captions lets a test tell "Win 1" from "Win 2".
        removeChildren();
        everyTick([](double) { ++tickCount; });
        addWord("Win " + std::to_string(level), 0, SUCCESS);
        addWord("Hurry " + std::to_string(level), 120, DRAW);
    }

private:
    void addWord(const std::string& caption, float y, const char* result)
    {
        const auto word = add<Button>(200.f, 100.f, WHITE);
        word->setY(y);
        word->setCaption(caption);
        word->onTriggered([this, result] { raise(LEVEL_COMPLETE, {{"result", result}}); });
    }
};

class Sample : public BaseActivity
{
public:
    using BaseActivity::BaseActivity;

protected:
    void initView() override
    {
        scene({.boxes = {levelBox(2), timeBox(), scoreBox()}});
        board<Game>();
    }
    // With 8 on the clock, a run that nobody plays still comes to its end within the 12 that
    // comesTo() waits.
    void newRun() override { startClock(8); }
    void onLevelComplete(const Event& event) override
    {
        // A draw is worth 10 points and the seconds left. Otherwise the word gives 10 points, and
        // then the first level leads to the page between levels and the second ends the run, so a
        // full run scores 20.
        if (event["result"] == Game::DRAW)
            return winLevel(10, 2);
        addScore(10);
        _currLevel == 1 ? showLevelOut() : endRun();
    }
};
// The name must be the same as the className in the policy below, by which the app finds the game
// to launch.
const Registration<Sample> REGISTRATION{"attention.framed.Sample"};

class BaseActivityTest : public testing::Test
{
protected:
    BaseActivityTest()
    {
        // The policy is XML, so the & between the two values of the data attribute has to be
        // written as an entity.
        world.writeAsset("main/policy.xml", R"(<data version="1"><source><activity no="1" name="Framed"
            className="attention.framed.Sample" fullscore="100" data="asset=FramedAssets&amp;data=framed_data"/></source>
            <curriculum><day>1</day></curriculum><calendar/><badges/></data>)");
        world.writeGameAssets("attention/framed");
        world.start();
        world.passTime(4);
        launch();
    }
    void launch() { EXPECT_EQ(AppDriver(world.app()).launch(1), ""); }

    BaseActivity& activity() { return *world.app().sceneManager().activity(); }
    Json progress() { return activity().progress(); }
    int score() { return progress()["score"].integer(); }
    bool comesTo(const std::string& state)
    {
        return player().waitFor([&] { return progress()["state"].text() == state; }, 12);
    }
    // The player is made at its first use, when the constructor has already started the world, and
    // is destroyed before the world.
    Player& player()
    {
        if (!_player)
            _player.emplace();
        return *_player;
    }
    // Waits for the thing to appear and then touches it, whereas player().tap alone expects it to
    // be there.
    void tap(const std::string& what)
    {
        player().until(what);
        player().tap(what);
    }
    // Plays until `state`, through all states before it.
    void playTo(const std::string& state)
    {
        // Each step leads from the state before it to its own. The first does nothing, since a
        // launched game is already loading.
        const std::pair<const char*, std::function<void()>> STEPS[] = {
            {"loading", [] {}},
            {"title", [this] { comesTo("title"); }},
            {"instruction", [this] { tap("Instructions"); }},
            {"play",
             [this]
             {
                 // The instructions include a board to try, whose word has to be touched before
                 // the next arrow leads on.
                 tap("next");
                 tap("Win 1");
                 tap("next");
                 tap("Play");
                 comesTo("play");
             }},
            {"level_out", [this] { tap("Win 1"); }},
            {"closing",
             [this]
             {
                 tap("PLAY");
                 tap("Win 2");
             }},
            {"game_over", [this] { comesTo("game_over"); }},
        };
        for (const auto& [name, enterState] : STEPS)
        {
            enterState();
            // A failed ASSERT ends only playTo(), and the calling test goes on.
            ASSERT_EQ(progress()["state"].text(), name);
            if (name == state)
                return;
        }
    }

    AppWorld world;

private:
    std::optional<Player> _player;
};

// A state, what must be touched to leave it, and a state that comes later.
struct StateCase
{
    std::string state, key, laterState;
};
// An empty key means that the state ends by itself. No row touches a word, so the runs that start
// here end when their clock has run out.
const StateCase STATES[] = {
    {"loading", "", "title"},          {"title", "Play", "closing"},     {"instruction", "close", "closing"},
    {"play", "", "closing"},           {"level_out", "PLAY", "closing"}, {"closing", "", "game_over"},
    {"game_over", "Replay", "closing"}};

} // namespace

TEST_F(BaseActivityTest, StandsStillInEveryStateUntilItIsResumed)
{
    for (const auto& [state, key, laterState] : STATES)
    {
        SCOPED_TRACE(state);
        playTo(state);
        world.passTime(0.3); // while pages still slide in
        const Json progressBefore = progress();
        activity().pause();
        EXPECT_FALSE(activity().isVisible());
        // The pause is given a moment to take effect before the ticks are read.
        world.passTime(0.1);
        const int ticksBefore = tickCount;
        // 40 is far longer than the clock of 8, so a clock that went on in secret would have ended
        // the run and changed the progress.
        world.passTime(40);
        EXPECT_EQ(tickCount, ticksBefore);
        tap("resume");
        EXPECT_EQ(progress(), progressBefore);

        world.passTime(0.4);
        if (!key.empty())
            tap(key);
        EXPECT_TRUE(comesTo(laterState));
        // Leaves the game and launches it again, because playTo() for the next state has to begin
        // at loading.
        Stage::get().pressBack();
        launch();
    }
}

TEST_F(BaseActivityTest, CanBeRemovedInEveryState)
{
    // The second delay removes the game half a second into a state, so that both the start of a
    // transition and its course are met.
    for (const auto& [state, key, laterState] : STATES)
        for (const double delay : {0.0, 0.5})
        {
            SCOPED_TRACE(state);
            playTo(state);
            world.passTime(delay);
            Stage::get().pressBack();
            world.passTime(0.1);
            EXPECT_EQ(boardCount, 0);
            // Gives any step left over from the removed game the time to run and fail.
            world.passTime(5);
            launch();
        }
}

TEST_F(BaseActivityTest, TheLastArrowTappedTwiceStartsNoRun)
{
    playTo("instruction");
    tap("next");
    tap("Win 1");
    player().wait(1);
    // The place is taken before the tap, as the arrow may be gone afterwards.
    const Point place = player().placeOf("next") - Point{20, 0}; // where the Play key will lie
    player().tap(place);
    // The second tap comes so soon that it still belongs to the arrow. Only the tap after the page
    // has come to rest may start the run.
    player().wait(0.15);
    player().tap(place);
    player().wait(3);
    EXPECT_EQ(progress()["state"].text(), "instruction");
    player().tap(place);
    EXPECT_TRUE(comesTo("play"));
}

TEST_F(BaseActivityTest, RecordsEachRunOnceAndStartsAfresh)
{
    // Finds the place once and touches it again and again, even after the button has gone, as an
    // impatient player would.
    const auto tapRepeatedly = [this](const std::string& what, int times)
    {
        player().until(what);
        const Point place = player().placeOf(what);
        for (int i = 0; i < times; ++i)
        {
            player().tap(place);
            world.passTime(0.05);
        }
    };
    const Json& category = LMS::getInstance().db()["attention"];
    int endedRunCount = 0;
    // A replay goes on in the same activity, so this one handler counts the runs of both rounds.
    activity().on(BaseActivity::RUN_ENDED, [&endedRunCount](auto&) { ++endedRunCount; });
    tapRepeatedly("Play", 3);
    for (int runCount = 1; runCount <= 2; ++runCount)
    {
        EXPECT_TRUE(comesTo("play"));
        // Checks that nothing of the former run is left: the second round must begin with score 0
        // and a full clock as well.
        EXPECT_EQ(progress(), Json::parse(R"({"state":"play","level":1,"trial":1,"score":0,"time":8})"));
        tapRepeatedly("Win 1", 3);
        tapRepeatedly("PLAY", 3);
        tapRepeatedly("Win 2", 3);
        EXPECT_TRUE(comesTo("game_over"));
        world.passTime(2);
        EXPECT_EQ(score(), 20);
        EXPECT_EQ(category["Sample"]["noRuns"].integer(), runCount);
        EXPECT_EQ(endedRunCount, runCount);
        EXPECT_EQ(category["Sample"]["totalScore"].integer(), runCount * 20);
        EXPECT_EQ(activity().best()->normalScore(), 20);
        // The second run ties with the first and still takes place 0, since an equal score goes in
        // ahead of the older one.
        EXPECT_EQ(activity().best()->place, 0);
        tapRepeatedly("Replay", 3);
    }
}

TEST_F(BaseActivityTest, RecordsARunThatIsLeftDuringItsBanner)
{
    const auto runCount = [] { return LMS::getInstance().db()["attention"]["Sample"]["noRuns"].integer(); };
    playTo("closing");
    Stage::get().pressBack();
    // No time passes after leaving, so the run must have been recorded at once and not at the end
    // of the banner.
    EXPECT_EQ(runCount(), 1);
    launch();
    playTo("closing");
    // Here the game gets no chance to leave properly, and the run has to be counted from the
    // stored files at the next start.
    world.start(); // the app ends and starts again
    world.passTime(4);
    EXPECT_EQ(runCount(), 2);
}

TEST_F(BaseActivityTest, RecordsARunThatIsLeftOnceItIsDecided)
{
    playTo("level_out");
    tap("PLAY");
    tap("Hurry 2");
    // Read at once, before the seconds are turned into points. They have to be above 0, or the
    // total below could not show that they were counted.
    const int secondsLeft = progress()["time"].integer();
    ASSERT_GT(secondsLeft, 0);
    Stage::get().pressBack();
    const Json& record = LMS::getInstance().db()["attention"]["Sample"];
    EXPECT_EQ(record["noRuns"], 1);
    EXPECT_EQ(record["totalScore"], 20 + secondsLeft);
}

TEST_F(BaseActivityTest, KeepsARunFromTheMomentItEndsHoweverTheAppEnds)
{
    // The file is read while the banner shows, when the run is stored as ended but not yet
    // recorded in full.
    playTo("closing");
    LMS::getInstance().flush(); // waits until the run is written
    const std::string savedContent = world.home().load("LMS.data").value();
    const auto runCount = [] { return LMS::getInstance().db()["attention"]["Sample"]["noRuns"].integer(); };
    EXPECT_TRUE(comesTo("game_over"));
    // Recording the run must also clear the note about it, or the next start would count it a
    // second time.
    EXPECT_EQ(runCount(), 1);
    world.start();
    world.passTime(4);
    EXPECT_EQ(runCount(), 1);

    // The app has to be stopped before the file is put back, or its own writes could replace it.
    world.stop();
    world.home().save("LMS.data", savedContent); // as it was when the run had just ended
    // The first start counts the run it finds in the file, and the second must find it already
    // counted.
    for (int i = 0; i < 2; ++i)
    {
        world.start();
        world.passTime(4);
        EXPECT_EQ(runCount(), 1);
        EXPECT_EQ(LMS::getInstance().db()["attention"]["Sample"]["totalScore"], 20);
    }
}

TEST_F(BaseActivityTest, EarnsItsStarsTheMomentItEnds)
{
    // Reads the stars from the stored file and not from memory, so the pending writes have to be
    // finished first.
    const auto keptStars = [this]
    {
        ResourceManager::getInstance().flush();
        return Xml::parse(world.home().load("policy.xml").value())->child("calendar").integer("stars");
    };
    // The curriculum fills only the first day, so the app starts on the first of a month for the
    // game to be on offer.
    world.start({2021, 3, 1});
    world.passTime(4);
    tap("Framed");
    playTo("closing");
    // The score of 20 from 100 is worth one star, which must be stored before the result page
    // comes. Leaving that page must not add another.
    EXPECT_EQ(keptStars(), 1);
    EXPECT_TRUE(comesTo("game_over"));
    Stage::get().pressBack();
    EXPECT_EQ(keptStars(), 1);
}

TEST_F(BaseActivityTest, CanBeReplayedWhileItsResultArrives)
{
    playTo("game_over");
    // Tries the replay at several moments around the arrival of the result. The delay counts from
    // the result page's state, and the 0.3 before the tap on Home is part of it.
    for (double delay = 0.7; delay < 1.3; delay += 0.1)
    {
        SCOPED_TRACE(delay);
        world.passTime(0.3);
        tap("Home"); // does nothing while the page slides in
        world.passTime(delay - 0.3);
        tap("Replay");
        world.passTime(3);
        tap("Win 1");
        tap("PLAY");
        tap("Win 2");
        ASSERT_TRUE(comesTo("game_over"));
    }
}

TEST_F(BaseActivityTest, CanBePausedBeforeAReplayBegins)
{
    playTo("game_over");
    world.passTime(2);
    tap("Replay");
    world.passTime(1.2); // until the result's page has gone
    // Touches the pause key at once. Waiting for it could let the replay begin and miss the
    // moment.
    player().tap("pause");
    world.passTime(5);
    EXPECT_FALSE(player().sees("Win 1"));
    tap("resume");
    EXPECT_TRUE(comesTo("play"));
}

TEST_F(BaseActivityTest, CanBeLoadedFromTheStorageFolder)
{
    // The nickname "Stored" occurs only in this document, so seeing it shows that the storage
    // folder was used and not the game's asset.
    world.home().save("attention/framed/framed_data.xml",
                      R"(<data><activity gamename="Sample" nickname="Stored" category="attention"/></data>)");
    const auto host = Stage::get().root().add<ActivityHost>(ActivityHost::Callbacks{});
    // The policy has no game 2, so the host refuses it. For game 1 the data given here replaces
    // that of its entry.
    EXPECT_FALSE(host->launch({.no = "2"}));
    EXPECT_TRUE(host->launch({.no = "1", .data = "data=framed_data&storage=yes"}));
    player().until("Stored");
    host->removeFromParent();
}

TEST_F(BaseActivityTest, WithoutAllItsFilesItGoesHome)
{
    Stage::get().pressBack();
    // Each case spoils one kind of file: a document without a game, a picture that is none, an
    // empty list of assets and an atlas whose page does not exist.
    for (const auto& [file, content] : {std::pair{"framed_data.xml", "<data/>"},
                                        {"paper.png", "no picture"},
                                        {"FramedAssets.xml", "<data/>"},
                                        {"Atlas.xml", R"(<atlas><page file="gone.png"/></atlas>)"}})
    {
        SCOPED_TRACE(file);
        // Puts all files in order again, so that only the one of this round is bad.
        world.writeGameAssets("attention/framed");
        world.writeAsset(std::string("attention/framed/") + file, content);
        launch();
        player().until("This game can't be opened now.");
        world.passTime(4);
        EXPECT_EQ(world.app().sceneManager().activity(), nullptr);
        EXPECT_TRUE(world.app().sceneManager().find("home")->isVisible());
    }
}

TEST_F(BaseActivityTest, SaysThatItsFilesAreComing)
{
    Stage::get().pressBack();
    // The paused node holds up a load of its own, and the game's files have to wait behind it
    // until the node is resumed.
    const auto loadingNode = Stage::get().root().add<Node>();
    loadingNode->pause();
    AppState::get().assets->load(loadingNode->steps(), {"main"}, [] {});
    launch();
    // The message waits about a second, so that a game that loads quickly does not flash it: not
    // yet at 0.9, but within the next second.
    world.passTime(0.9);
    EXPECT_FALSE(player().sees("This game is on its way."));
    player().until("This game is on its way.", 1);
    loadingNode->resume();
    EXPECT_TRUE(comesTo("title"));
    EXPECT_FALSE(player().sees("This game is on its way."));
}
