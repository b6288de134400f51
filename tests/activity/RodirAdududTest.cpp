#include "app/activity/reasoning/rodiradudud/Pattern.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <set>

using namespace stage;
using rodiradudud::Pattern;
using rodiradudud::Sign;

TEST(RodirAdudud, LeavesEnoughOfEachPatternToInferTheRest)
{
    constexpr int SHAPE_COUNT = 4;
    Random random;
    for (int level = 1; level <= 5; ++level)
        for (int deal = 0; deal < 200; ++deal)
        {
            const Pattern pattern(level, SHAPE_COUNT, random);
            const auto isRepeatedAfter = [&](int length)
            {
                for (int hour = 0; hour < Pattern::HOURS; ++hour)
                    if (pattern[hour] != pattern[hour + length])
                        return false;
                return true;
            };
            const auto& hidden = pattern.hiddenHours();
            const std::set<int> hiddenHours(hidden.begin(), hidden.end());
            ASSERT_EQ(hiddenHours.size(), Pattern::HIDDEN_COUNT);
            EXPECT_TRUE(isRepeatedAfter(level == 5 ? 6 : 3) || isRepeatedAfter(4));

            std::set<int> colors;
            for (int hour = 0; hour < Pattern::HOURS; ++hour)
                colors.insert(pattern[hour].color);
            EXPECT_EQ(colors.size(), level == 1 ? 1 : 2);

            for (const int hour : hidden)
            {
                bool canBeInferred = false;
                for (int other = 0; other < Pattern::HOURS; ++other)
                    canBeInferred |= !hiddenHours.contains(other) && pattern[other] == pattern[hour];
                EXPECT_TRUE(canBeInferred);
            }
        }
}

namespace
{

class RodirAdududTest : public testing::Test
{
protected:
    RodirAdududTest() { waitForDeal(); }

    struct Seen
    {
        Point place;
        int hour;
        std::string name;
    };
    // Everything called `what`, either on the clock or beside it.
    std::vector<Seen> find(const char* what, bool isOnClock = true)
    {
        std::vector<Seen> found;
        const Node* const face = game.player.find("clock_frame");
        if (!face)
            return found;
        const Rect clock = game.player.seenPart(*face);
        for (const Node* const node : game.player.findAll(what))
        {
            const Point place = game.player.seenPart(*node).center(), fromMiddle = place - clock.center();
            const auto hour = std::lround(std::atan2(fromMiddle.y, fromMiddle.x) * 6 / PI);
            if (clock.contains(place) == isOnClock)
                found.push_back({place, static_cast<int>(hour + 12) % 12, node->name()});
        }
        return found;
    }
    // The symbol that continues the pattern at an hour.
    std::string answerAt(int missingHour)
    {
        const auto symbols = find("symbol_*");
        for (const int length : {3, 4, 6})
        {
            std::map<int, std::set<std::string>> namesByPlace;
            for (const Seen& symbol : symbols)
                namesByPlace[symbol.hour % length].insert(symbol.name);
            if (std::ranges::all_of(namesByPlace, [](const auto& place) { return place.second.size() == 1; }))
                return *namesByPlace[missingHour % length].begin();
        }
        return "none";
    }
    void fill(bool isRight)
    {
        const auto gaps = find("icon_question");
        std::vector<std::string> answers;
        for (const Seen& gap : gaps)
            answers.push_back(answerAt(gap.hour));
        for (int i = 0; i < static_cast<int>(gaps.size()); ++i)
        {
            game.player.tap(gaps[i].place);
            for (const Seen& key : find("symbol_*", false))
                if ((key.name == answers[i]) == isRight)
                {
                    game.player.tap(key.place);
                    break;
                }
            game.player.wait(0.3);
        }
    }
    void waitForDeal()
    {
        game.player.wait(4); // until the old pattern has gone
        game.player.waitFor([&] { return find("icon_question").size() == 3 || !game.isAt("play"); });
        game.player.wait(0.5);
    }

    PlayedGame game{6};
};

} // namespace

TEST_F(RodirAdududTest, PaysForEachPatternAndTheSecondsLeft)
{
    int expected = 0;
    for (int level = 1; level <= 5; ++level)
    {
        EXPECT_EQ(game["level"], level);
        fill(true);
        game.player.tap("icon_submit");
        expected += 30 + 30 * level + game["time"].integer();
        waitForDeal();
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expected);
    EXPECT_GT(expected, 600 + 150);
}

TEST_F(RodirAdududTest, EndsWithTheThirdFailure)
{
    fill(true);
    game.player.waitFor([&] { return game["time"] == 0; }, 40); // answers count without the submit key, too
    waitForDeal();
    EXPECT_EQ(game["score"], 60);

    fill(false);
    game.player.tap("icon_submit");
    waitForDeal();
    EXPECT_EQ(game["level"], 2);
    EXPECT_EQ(game["score"], 30);

    game.player.waitFor([&] { return game["time"] == 0; }, 40); // no symbol placed
    waitForDeal();
    EXPECT_EQ(game["score"], 0);

    fill(false);
    game.player.tap("icon_submit");
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 0);
}
