/*
 * Opens the page with the results of a run and checks the scores it shows and the scores it sends.
 * A local web server takes the place of the network probe, the database and the functions, and
 * answers from a table that tests can change. finishRun() stores a result and opens the page for
 * it, and waitFor() then lets simulated and real time pass together until a reply has had its
 * effect. Since the server answers on another thread, the table is guarded by a mutex.
 */
#include "app/view/base/BaseGameOver.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/LMS.h"
#include "app/view/score/ActivityScoreGraph.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
#include <map>
#include <thread>

using namespace stage;

namespace
{

// The full score of 150 makes a score of 75 a proportion of 50. The name without its space is the
// one in the record's key and in the requests.
constexpr const char* DOCUMENT =
    R"(<data><activity gamename="Raroz Uzi" nickname="Hops" category="attention"/>
    <fullscore>150</fullscore></data>)";

// A hundred rows with scores from 1000 down to 901. The uid "7" is also the user whom start() logs
// in, so one row is the player's own.
std::string leadersJson()
{
    Json rows = Json::record();
    for (int i = 0; i < 100; ++i)
    {
        const std::string number = std::to_string(i);
        rows[number] = {{"score", 1000 - i}, {"uid", number}, {"nickname", "Wren " + number}};
    }
    return rows.dump();
}

// Shows the results of runs. Each test can set what the online services reply.
class GameOverTest : public testing::Test
{
protected:
    GameOverTest()
    {
        for (const char* name : {"probeAddress", "databaseAddress", "functionsAddress"})
            world.settings.set(name, server.address());
    }

    // Logs in only after the probe has been answered. Tests that need no network call
    // world.start() instead.
    void start()
    {
        world.start();
        waitFor([] { return AppState::get().isNetworkAvailable(); });
        FirebaseController::getInstance().setLoggedUserData({{"user_id", "7"}, {"access_token", "secret"}});
    }
    // Stores the run before the page opens, because the page needs the place that update()
    // returns.
    void finishRun(int score, BaseGameOver::Mode mode = BaseGameOver::Mode::RUN)
    {
        run = {.key = key, .score = score, .fullScore = 150};
        run.place = LMS::getInstance().update(run);
        leave();
        const ActivityDocument document(*Xml::parse(DOCUMENT));
        screen = Stage::get().root().add<BaseGameOver>(
            make<GameContent>(AppState::get().assets, document, Stage::get().steps()), mode, run);
    }
    void leave()
    {
        // Takes the last page away, so that sees() can't find a text of an earlier result.
        if (screen)
            screen->removeFromParent();
        screen = nullptr;
    }
    // Lets real time pass, too, so that the server can reply.
    bool waitFor(const std::function<bool()>& condition) const
    {
        // At most 400 rounds, which is 20 seconds in the app but at least 0.8 real seconds for the
        // server.
        for (int i = 0; i < 400 && !condition(); ++i)
        {
            world.passTime(0.05);
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
        }
        return condition();
    }
    bool sees(const std::string& text) const { return Player().sees(text); }
    Json record() const { return LMS::getInstance().load(key); }
    // Counts by a part of the request's target, so "ActivityScore" covers both inserts and
    // updates.
    int callCount(const std::string& targetPart) const
    {
        return static_cast<int>(
            std::ranges::count_if(server.requests(),
                                  [&targetPart](const auto& request)
                                  { return request.target.find(targetPart) != std::string::npos; }));
    }

    const ActivityKey key = {"attention", "RarozUzi"};
    // Guards the replies, which the server reads while a test may change them. These members stand
    // before the server because it uses them: they are made earlier and destroyed later than it.
    std::mutex mutex;
    std::map<std::string, WebServer::Reply> replies = {
        {"insertActivityScore", {200, R"({"key":"mine","score":40})"}},
        {"updateActivityScore", {200, "{}"}},
        {"bucket_RarozUzi", {200, R"({"b_0":2,"b_10":5,"b_20":3})"}},
        {"activity_RarozUzi", {200, leadersJson()}}};
    std::atomic<int> replyDelay = 0; // milliseconds
    WebServer server{[this](const WebServer::Request& request) -> WebServer::Reply
                     {
                         // Sleeps before it takes the lock, so a slow reply doesn't keep a test
                         // from changing the table.
                         std::this_thread::sleep_for(std::chrono::milliseconds(replyDelay));
                         const std::lock_guard lock(mutex);
                         // The first key found in the target wins. Any other request, such as the
                         // probe, gets an empty object.
                         for (const auto& [targetPart, reply] : replies)
                             if (request.target.find(targetPart) != std::string::npos)
                                 return reply;
                         return {200, "{}"};
                     }};
    AppWorld world;
    RunResult run;
    Ref<BaseGameOver> screen;
};

} // namespace

TEST_F(GameOverTest, ShowsTheResultWithoutANetwork)
{
    // Nothing answers there, so the app counts as offline, and no request may reach the test's
    // server.
    world.settings.set("probeAddress", "http://127.0.0.1:1");
    world.start();
    world.passTime(4);
    finishRun(75);
    EXPECT_TRUE(sees("Current score 75"));
    EXPECT_TRUE(sees("is in the top 50%."));
    EXPECT_TRUE(sees("Hops Leaders"));
    EXPECT_TRUE(sees("The leaders show when you are online"));
    EXPECT_EQ(score::ActivityScoreGraph::proportion(run), 50);
    world.passTime(1);
    EXPECT_EQ(server.requests().size(), 0u);
}

TEST_F(GameOverTest, PromisesNoLeadersWhereNoneCanCome)
{
    for (const char* const missing : {"probeAddress", "databaseAddress"})
    {
        // Put back at the end of the round, so that only one address is missing at a time.
        const std::string address = world.settings[missing];
        world.settings.set(missing, "");
        world.start();
        finishRun(75);
        EXPECT_TRUE(sees("No leaders yet")) << missing;
        leave();
        world.settings.set(missing, address);
    }
}

TEST_F(GameOverTest, ShowsTheWorldsScoresOnceTheyArrive)
{
    start();
    finishRun(20);
    // Before the world's scores are there, the page shows an estimate of its own, which gives way
    // once the buckets arrive.
    EXPECT_TRUE(sees("is in the top 99.9%."));
    EXPECT_TRUE(waitFor([this] { return sees("is in the top 15.4%.") && sees("Wren 3"); }));
    EXPECT_EQ(record()["firebase_key"].text(), "mine");

    // The next result begins with the scores already loaded. Invalid replies don't change them.
    {
        const std::lock_guard lock(mutex);
        replies["bucket_RarozUzi"] = {200, "<html>"};
        replies["activity_RarozUzi"] = {500, "{}"};
    }
    finishRun(10);
    EXPECT_TRUE(sees("is in the top 93.7%."));
    const int callsBefore = callCount("bucket_");
    EXPECT_TRUE(waitFor([&] { return callCount("bucket_") > callsBefore; }));
    // The call has been counted when it came in, so this leaves time for the invalid reply to be
    // handled.
    world.passTime(0.5);
    EXPECT_TRUE(sees("is in the top 93.7%."));
}

TEST_F(GameOverTest, SendsOneScoreAtATimeAndOnlyBetterOnes)
{
    start();
    replyDelay = 60;
    finishRun(40);
    // The first score is still on its way, so 90 has to wait for the key in its reply. It then
    // goes out as an update from 40 to 90, not as a second insert.
    finishRun(90); // before the first score is answered
    leave();       // before any answer has come
    EXPECT_TRUE(waitFor([this] { return record()["activity_score"].integer() == 90; }));
    EXPECT_EQ(callCount("insertActivityScore"), 1);
    EXPECT_EQ(callCount("updateActivityScore"), 1);
    EXPECT_EQ(callCount("oldScore=40&newScore=90"), 1);

    replyDelay = 0;
    // None of these three may send anything: 90 only equals the score already sent, 30 is lower,
    // and 95 is merely viewed.
    finishRun(90);
    finishRun(30, BaseGameOver::Mode::FIT_TEST);
    finishRun(95, BaseGameOver::Mode::VIEW_ONLY);
    EXPECT_TRUE(waitFor([this] { return sees("Wren 3"); }));
    EXPECT_EQ(callCount("ActivityScore"), 2);
}

TEST_F(GameOverTest, TriesAgainAfterAFailedUpload)
{
    start();
    // Besides an error and a reply that isn't JSON, a key that is missing, empty or not a text
    // counts as a failure, too.
    for (const WebServer::Reply& failure : {WebServer::Reply{503, ""},
                                            {200, "<html>"},
                                            {200, R"({"score":40})"},
                                            {200, R"({"key":""})"},
                                            {200, R"({"key":5})"}})
    {
        {
            const std::lock_guard lock(mutex);
            replies["insertActivityScore"] = failure;
        }
        const int callsBefore = callCount("insertActivityScore");
        // The same score each time: it is sent again although it is no new best, because no upload
        // has succeeded yet.
        finishRun(40);
        EXPECT_TRUE(waitFor([&] { return callCount("insertActivityScore") > callsBefore; }));
        world.passTime(1);
        EXPECT_EQ(callCount("insertActivityScore"), callsBefore + 1); // only the next run tries again
        EXPECT_FALSE(record().has("firebase_key"));
    }
    {
        const std::lock_guard lock(mutex);
        replies["insertActivityScore"] = {200, R"({"key":"mine"})"};
    }
    finishRun(60);
    EXPECT_TRUE(waitFor([this] { return record()["firebase_key"].text() == "mine"; }));
    // The reply had no score in it, so the 60 in the record is the one that the app sent.
    EXPECT_EQ(record()["activity_score"].integer(), 60);
}

TEST_F(GameOverTest, OldScoresStepDownForANewBest)
{
    world.settings.set("probeAddress", "");
    world.start();
    finishRun(40);
    finishRun(90);
    // Finds whole texts only: "0" matches neither "40" nor "90".
    const auto shownCount = [](const char* number) { return Player().findAll(number).size(); };
    EXPECT_EQ(shownCount("90"), 0u);
    EXPECT_EQ(shownCount("40"), 1u);
    EXPECT_EQ(shownCount("0"), 2u);
    // Until now the page shows the state before this run: 40 and two empty places as 0. Revealing
    // puts 90 in and moves 40 down, which pushes one 0 out.
    screen->reveal();
    world.passTime(5);
    EXPECT_EQ(shownCount("90"), 1u);
    EXPECT_EQ(shownCount("40"), 1u);
    EXPECT_EQ(shownCount("0"), 1u);
}
