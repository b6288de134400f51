/*
 * Runs the ranking generator twice against a local server, first without any counters and then
 * with two. Each run sends three requests: the month's ranking, a GET for the counters, and a
 * write to one of them.
 */
#include "app/developer/CloudTools.h"

#include "tests/support/AppWorld.h"
#include "tests/support/WebServer.h"

#include <gtest/gtest.h>

TEST(CloudTools, FillTheMonthsRankingAndCountTheScore)
{
    // The reply while no counter exists yet, which makes the first run create one that starts at
    // 1.
    std::string countsReply = "null";
    WebServer server(
        [&](const WebServer::Request& request) {
            return WebServer::Reply{200, request.method == "GET" ? countsReply : "{}"};
        });
    AppWorld world;
    world.settings.set("databaseAddress", server.address());
    world.start();
    CloudTools tools(stage::Stage::get().steps());

    tools.generateWorldBrains();
    world.passTime(1);
    countsReply = R"({"-a":{"counter":2},"-b":{"counter":7}})";
    tools.generateWorldBrains();
    world.passTime(1);

    const auto requests = server.requests();
    ASSERT_EQ(requests.size(), 6u);
    EXPECT_EQ(requests[0].target, "/leaderboard/challenge_2021_3.json");
    EXPECT_NE(requests[0].body.find(R"("uid":"user297","score":55)"), std::string::npos);
    EXPECT_EQ(requests[2].target, "/leaderboard/bucket_2021_3/range_50.json");
    EXPECT_EQ(requests[2].body, R"({"counter":1})");
    // The score of 55 falls into range_50. Its counter "-b" stood at 7 and is raised to 8 in
    // place, with PATCH named in a header.
    EXPECT_EQ(requests[5].target, "/leaderboard/bucket_2021_3/range_50/-b.json");
    EXPECT_EQ(requests[5].body, R"({"counter":8})");
    EXPECT_NE(requests[5].head.find("X-HTTP-Method-Override: PATCH"), std::string::npos);
}
