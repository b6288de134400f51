/*
 * Checks how raw numbers become what a player gets to see: a standing among all players, a list of
 * ranked players and a trend over several runs. The tests hand Json or plain numbers straight to
 * the classes and compare the finished values, so no stage or app is started. Malformed entries
 * are mixed into the input, and they must neither stop the calculation nor spoil the entries
 * beside them.
 */
#include "app/model/Ranking.h"
#include "app/view/score/ActivityRegression.h"
#include "app/view/score/WorldStanding.h"

#include <gtest/gtest.h>

using stage::Json;

TEST(WorldStanding, PlacesAScoreAmongAll)
{
    const Json tenPlayers = {{"b_0", 2}, {"b_10", 5}, {"b_20", 3}};
    const Json ninePlayers = {{"b_0", 2}, {"b_10", 5}, {"b_20", 2}};
    struct Case
    {
        Json histogram;
        double fallbackMean, value, z, topPercentage;
    };
    // The results come rounded, z to two decimals and the percentage to one, or these comparisons
    // would fail. Ten players are enough for the histogram to count. With nine, fallbackMean takes
    // over: a value of 75 equals it and gives z 0 and 50 %. The last row must give the same
    // standing as tenPlayers.
    const Case cases[] = {
        {tenPlayers, 75, 20, 1.02, 15.4},
        {tenPlayers, 75, 10, -1.53, 93.7},
        {ninePlayers, 75, 75, 0, 50},
        {{}, 75, 75, 0, 50},
        {{}, 75, 0, -4.09, 100},
        {{}, 75, 150, 4.09, 0},
        {{}, 75, 100, 1.36, 8.7},
        {{}, 0, 20, 4.09, 0}, // fallbackMean is 0 for a game whose full score is 0
        {{{"b_0", -2}, {"b_10", 5}, {"nameless", 0}, {"b_20_x", 3.9}},
         75,
         20,
         1.02,
         15.4}, // some names and counts are invalid
    };
    for (const Case& test : cases)
    {
        const score::WorldStanding standing(test.histogram, test.fallbackMean);
        EXPECT_DOUBLE_EQ(standing.z(test.value), test.z) << test.histogram.dump() << test.value;
        EXPECT_DOUBLE_EQ(standing.topPercentage(test.value), test.topPercentage)
            << test.histogram.dump() << test.value;
    }
}

TEST(Ranking, SharesRanksAndKnowsMe)
{
    // The scores 900, 800, 800, 700 and none give the ranks 1, 2, 2, 4 and 5: equal scores share a
    // rank, and the next rank is skipped. "c" is dropped because it isn't a record. Control
    // characters vanish from nicknames, and a name with nothing left becomes "unknown".
    const Json reply = {{"a", {{"score", 800}, {"uid", "me"}, {"nickname", "Wren\n\u0085 7"}}},
                        {"b", {{"score", 900}, {"uid", "x"}}},
                        {"c", "no player"},
                        {"d", {{"score", 700}, {"uid", "me"}, {"nickname", "\t"}}},
                        {"e", {{"score", 800}, {"uid", "y"}, {"nickname", "Élan"}}},
                        {"f", {{"nickname", "Nil"}}}};
    const auto players = rankPlayers(reply, "me");
    std::string rows;
    for (const RankedPlayer& player : players)
        rows += std::to_string(player.rank) + " " + player.nickname + (player.isMe ? " (me)\n" : "\n");
    EXPECT_EQ(rows, "1 unknown\n2 Wren 7 (me)\n2 Élan\n4 unknown (me)\n5 Nil\n");

    // "f" has no uid, so an empty own uid must not match a missing one.
    for (const RankedPlayer& player : rankPlayers(reply, ""))
        EXPECT_FALSE(player.isMe);
    EXPECT_TRUE(rankPlayers({}, "me").empty());
}

TEST(Ranking, KeepsTheBestOfMoreThanItAskedFor)
{
    Json reply = Json::record();
    for (int score = 0; score < 2000; ++score)
        reply[std::to_string(score)] = {{"score", score}, {"nickname", std::string(3000, 'x')}};
    // The scores rise from 0 to 1999 in the reply, so cutting before sorting would lose the best.
    const auto players = rankPlayers(reply, "");
    ASSERT_EQ(players.size(), MAX_RANKED_PLAYERS);
    EXPECT_EQ(players.front().score, 1999);
    EXPECT_EQ(players.back().rank, 100);
    EXPECT_LT(players.front().nickname.size(), 50u);
}

TEST(ActivityRegression, FollowsTheTrendFromFiveRunsOn)
{
    // Four runs are too few for a trend, so the result is empty and must not be dereferenced. From
    // five on it is the change per run.
    EXPECT_FALSE(score::ActivityRegression::trendOf({0, 10, 20, 30}));
    EXPECT_DOUBLE_EQ(*score::ActivityRegression::trendOf({0, 10, 20, 30, 40}), 10);
    EXPECT_DOUBLE_EQ(*score::ActivityRegression::trendOf({40, 30, 20, 10, 0}), -10);
    EXPECT_DOUBLE_EQ(*score::ActivityRegression::trendOf({50, 50, 50, 50, 50}), 0);
}
