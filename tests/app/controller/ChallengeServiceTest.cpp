/*
 * Checks which month's ranking receives the stars, and when the player's place in last month's
 * ranking is looked up. One local server plays all the services and answers every request with
 * replyBody, which the tests change between calls. start() runs the app and then sets the user
 * "me" by hand, and upload() returns what the server was last asked.
 */
#include "app/controller/ChallengeService.h"

#include "app/SceneManager.h"
#include "app/model/LMS.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"

#include <gtest/gtest.h>

using stage::Json;
using stage::Stage;

namespace
{

class ChallengeServiceTest : public testing::Test
{
protected:
    ChallengeServiceTest()
    {
        for (const char* name : {"probeAddress", "databaseAddress", "functionsAddress"})
            world.settings.set(name, server.address());
    }

    void start(stage::Date today)
    {
        world.start(today);
        world.passTime(1);
        FirebaseController::getInstance().setLoggedUserData({{"user_id", "me"}});
    }
    // Uploads the stars. Returns the request's path and query, without the nickname.
    std::string upload(int oldStars, int newStars)
    {
        ChallengeService::getInstance().upload(oldStars, newStars);
        world.passTime(1);
        // Relies on the upload having sent a request, as back() needs at least one.
        const std::string target = server.requests().back().target;
        // The nickname differs from run to run, so the part from "&nickname" up to "&uid=me" is
        // cut out. Both must be present, or substr would throw.
        return target.substr(0, target.find("&nickname")) + target.substr(target.find("&uid=me"));
    }

    // The order of the members matters. They are destroyed from the last to the first, so the app
    // ends before its server, and the server before the text it replies with.
    std::string replyBody = "{}";
    WebServer server{[this](const WebServer::Request&) { return WebServer::Reply{200, replyBody}; }};
    AppWorld world;
};

} // namespace

TEST_F(ChallengeServiceTest, SendsStarsToTheMonthTheyWereEarnedIn)
{
    start({2021, 12, 31});
    replyBody = R"({"key":"mine","score":20})";
    // Without a stored key the score is inserted, and just the new total is sent. The key in the
    // reply is kept, which turns the next upload into an update with the old and new scores.
    EXPECT_EQ(upload(17, 20), "/insertChallengeScore?year=2021&month=12&uid=me&score=20");
    EXPECT_EQ(LMS::getInstance().db()["firebase_key"].text(), "mine");

    // The app stays open past the month's end, and still has December's calendar.
    Stage::get().setDate({2022, 1, 1});
    EXPECT_EQ(upload(20, 22),
              "/updateChallengeScore?year=2021&month=12&uid=me&key=mine&oldScore=20&newScore=22");
    Stage::get().setDate({2022, 1, 2});
    EXPECT_EQ(upload(3, 6), "/updateChallengeScore?year=2021&month=12&uid=me&key=mine&oldScore=3&newScore=6");

    // The restart brings January's calendar and drops December's key, so the first upload is an
    // insert again.
    start({2022, 1, 1});
    EXPECT_EQ(upload(0, 3), "/insertChallengeScore?year=2022&month=1&uid=me&score=3");
    EXPECT_EQ(upload(12, 15),
              "/updateChallengeScore?year=2022&month=1&uid=me&key=mine&oldScore=12&newScore=15");
    // On the first of January a total of 15 still went to January, but 16 goes to December.
    EXPECT_EQ(upload(15, 16),
              "/updateChallengeScore?year=2021&month=12&uid=me&key=mine&oldScore=15&newScore=16");
}

TEST_F(ChallengeServiceTest, FindsLastMonthsPlaceOnce)
{
    start({2022, 1, 5});
    // Two players share 25 points behind one with 30. The place is one more than the number of
    // better scores, so "me" is second despite being listed last.
    replyBody = R"({"a":{"uid":"x","score":30},"b":{"uid":"y","score":25},"c":{"uid":"me","score":25}})";
    int awardCount = 0;
    for (int i = 0; i < 2; ++i)
    {
        ChallengeService::getInstance().findLastMonthsRank(Stage::get().steps(), [&] { ++awardCount; });
        world.passTime(1);
    }
    EXPECT_EQ(awardCount, 1);
    EXPECT_EQ(LMS::getInstance().db()["challenge_2021_12"].integer(), 2);
    const stage::Xml award = AppState::get().policy.child("badges").child("award");
    // The award counts months from 0, so 11 is December, while the stored key "challenge_2021_12"
    // counts from 1.
    EXPECT_EQ(award.dump(),
              "<award year=\"2021\" month=\"11\" day=\"1\" prize=\"challenge\" rank=\"2\" />\n");
}

TEST_F(ChallengeServiceTest, EachRunAsksForLastMonthsPlaceUntilItIsKnown)
{
    world.writeAsset("main/policy.xml", R"(<data version="1"><source><activity no="1"/></source>
        <curriculum><day>1</day></curriculum><calendar/><badges/></data>)");
    start({2022, 1, 1});
    const stage::Xml game = AppState::get().policy.child("calendar").child("challenge").child("activity");
    auto& home = dynamic_cast<menu::MainMenu&>(*world.app().sceneManager().find("home"));
    // The first reply has no entry for "me", so nothing may be stored and the next finished game
    // must ask again. The check at the top of the second round proves the former, and the place
    // found at the end the latter.
    for (const char* const reply : {"{}", R"({"a":{"uid":"me","score":25}})"})
    {
        replyBody = reply;
        EXPECT_FALSE(LMS::getInstance().db().has("challenge_2021_12"));
        home.updateAchievement(game, {.score = 50, .fullScore = 100});
        world.passTime(1);
    }
    EXPECT_EQ(LMS::getInstance().db()["challenge_2021_12"].integer(), 1);
}
