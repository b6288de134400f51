/*
 * Tests the awards tab of the home screen against a local web server that answers every request
 * with "null". The fixture points the app's addresses to that server, and each test then starts
 * the app on a chosen date and adds the tab to the stage itself. The tests look at the requests
 * that arrived, at the visible texts and places, and at the events that the tab's buttons raise.
 */
#include "app/view/awards/AwardsMenu.h"

#include "app/model/ChallengeCalendar.h"
#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"
#include "tools/drive/Player.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;

namespace
{

struct AwardsMenuTest : testing::Test
{
    AwardsMenuTest()
    {
        // The addresses must be set before a test calls world.start().
        for (const char* name : {"probeAddress", "databaseAddress"})
            world.settings.set(name, server.address());
    }
    bool hasRequested(const std::string& path) const
    {
        return std::ranges::any_of(server.requests(),
                                   [&path](const auto& request)
                                   { return request.target.find(path) != std::string::npos; });
    }

    // Declared before the world, so that it has an address when the world is set up and still
    // answers while the world is torn down.
    WebServer server{[](const WebServer::Request&) { return WebServer::Reply{200, "null"}; }};
    AppWorld world;
};

} // namespace

TEST_F(AwardsMenuTest, BelongsToTheMonthWhoseStarsItShows)
{
    world.start({2021, 12, 31});
    Player().until("Awards");
    Player().waitFor([] { return AppState::get().isNetworkAvailable(); });
    // The app started in December and holds that month's stars. The leaders must belong to the
    // same month, so after midnight the requests still have to name 2021_12, and none may name
    // 2022.
    Stage::get().setDate({2022, 1, 1}); // a new month begins while the app is open
    const auto awards = Stage::get().root().add<awards::AwardsMenu>(0, 500.f);
    awards->setChosen(true);
    EXPECT_TRUE(Player().waitFor([] { return Player().sees("No Data") && Player().sees("No leaders yet"); }));
    EXPECT_TRUE(hasRequested("/challenge_2021_12"));
    EXPECT_TRUE(hasRequested("/bucket_2021_12"));
    EXPECT_FALSE(hasRequested("2022"));
}

TEST_F(AwardsMenuTest, HasPlacesForTheMonthsToCome)
{
    world.start({2021, 3, 5});
    Player().until("Awards");
    const auto emptyPlaceCount = [] { return Player().findAll("day_mould").size(); };
    const auto awards = Stage::get().root().add<awards::AwardsMenu>(0, 800.f);
    awards->setChosen(true);
    const std::size_t emptyPlacesBefore = emptyPlaceCount();
    for (int month = 0; month < 8; ++month)
    {
        // The appended element is part of the shared policy, so setting its attributes changes
        // what update() reads. Months count from 0, which makes month 7 August.
        Xml award = AppState::get().policy.child("badges").append("award");
        award.set("year", 2020);
        award.set("month", month);
        award.set("prize", "bronze");
    }
    awards->update();
    // Eight awards arrive, but the number of empty places falls by just 5. If it rose instead, the
    // unsigned difference would wrap round to a huge number and fail as well.
    EXPECT_EQ(emptyPlacesBefore - emptyPlaceCount(), 5u);
    EXPECT_TRUE(Player().sees("AUG"));
}

TEST_F(AwardsMenuTest, CanLeadToAccountAndAnalyzer)
{
    world.start();
    Player().until("Awards");
    const auto awards = Stage::get().root().add<awards::AwardsMenu>(0, 500.f);
    awards->setChosen(true);
    awards->initProfileButton();
    awards->initAnalyzerButton();
    std::string raisedEvents;
    for (const char* name : {"launch_profile", "launch_analyzer"})
        awards->on(name, [&raisedEvents, name](auto&) { raisedEvents += std::string(name) + " "; });
    // The profile button is found by the player's stored nickname, which it shows as its caption.
    Player().tap(ResourceManager::getInstance().appSO()["nickname"].text());
    Player().tap("My Brain");
    EXPECT_EQ(raisedEvents, "launch_profile launch_analyzer ");
}
