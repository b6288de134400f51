/*
 * Deals many patterns straight from the generator and checks that they can be solved, then plays
 * whole games through the screen. The fixture knows nothing of the dealt pattern: it reads the
 * visible symbols, turns their places round the clock into hours, and works out from the
 * repetition what belongs in each gap. A round must go in order: wait for the deal, fill the gaps,
 * then submit or let the time run out, and wait for the next deal.
 */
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
            // The index runs up to HOURS - 1 + length, so the pattern must also answer for hours
            // beyond its last one.
            const auto isRepeatedAfter = [&](int length)
            {
                for (int hour = 0; hour < Pattern::HOURS; ++hour)
                    if (pattern[hour] != pattern[hour + length])
                        return false;
                return true;
            };
            const auto& hiddenHourList = pattern.hiddenHours();
            const std::set<int> hiddenHours(hiddenHourList.begin(), hiddenHourList.end());
            // The set drops duplicates, so equal sizes prove that the hidden hours all differ.
            ASSERT_EQ(hiddenHours.size(), Pattern::HIDDEN_COUNT);
            // A pattern that repeats after 3 hours also repeats after 6, so level 5 allows more
            // than the other levels. A length of 4 is allowed at each level.
            EXPECT_TRUE(isRepeatedAfter(level == 5 ? 6 : 3) || isRepeatedAfter(4));

            std::set<int> colors;
            for (int hour = 0; hour < Pattern::HOURS; ++hour)
                colors.insert(pattern[hour].color);
            EXPECT_EQ(colors.size(), level == 1 ? 1 : 2);

            for (const int hour : hiddenHourList)
            {
                // A hidden hour can be inferred if a visible hour has an equal sign. The hour
                // itself doesn't count, since it is among the hidden ones.
                bool canBeInferred = false;
                for (int otherHour = 0; otherHour < Pattern::HOURS; ++otherHour)
                    canBeInferred |= !hiddenHours.contains(otherHour) && pattern[otherHour] == pattern[hour];
                EXPECT_TRUE(canBeInferred);
            }
        }
}

namespace
{

class RodirAdududTest : public testing::Test
{
protected:
    // The member `game` is built before this body runs, so each test starts with its first pattern
    // on the screen.
    RodirAdududTest() { waitForDeal(); }

    struct FoundNode
    {
        Point place;
        int hour; // 0 at three o'clock
        std::string name;
    };
    // Finds the visible nodes of that name: those on the clock, or those beside it if `isOnClock` is false.
    std::vector<FoundNode> find(const char* nodeName, bool isOnClock = true)
    {
        std::vector<FoundNode> found;
        const Node* const clockFrame = game.player.find("clock_frame");
        // Without a clock the list stays empty, so callers that count gaps simply go on waiting.
        if (!clockFrame)
            return found;
        const Rect clock = game.player.visiblePart(*clockFrame);
        for (const Node* const node : game.player.findAll(nodeName))
        {
            const Point place = game.player.visiblePart(*node).center(), fromMiddle = place - clock.center();
            // An hour is a twelfth of a turn. atan2 gives -PI to PI, which becomes -6 to 6; adding
            // 12 and taking the remainder makes it 0 to 11. A symbol with an angle of -PI/2 gets
            // -3 and so hour 9, and both -6 and 6 become 6.
            const auto hour = std::lround(std::atan2(fromMiddle.y, fromMiddle.x) * 6 / PI);
            if (clock.contains(place) == isOnClock)
                found.push_back({place, static_cast<int>(hour + 12) % 12, node->name()});
        }
        return found;
    }
    // Returns the name of the symbol that the pattern has at the hour.
    std::string answerAt(int missingHour)
    {
        const auto symbols = find("symbol_*");
        // Tries the shortest length first. With length 4, the hours 1, 5 and 9 share index 1; the
        // length fits if no index has symbols of two names.
        for (const int length : {3, 4, 6})
        {
            std::map<int, std::set<std::string>> namesByIndex;
            for (const FoundNode& symbol : symbols)
                namesByIndex[symbol.hour % length].insert(symbol.name);
            if (std::ranges::all_of(namesByIndex, [](const auto& entry) { return entry.second.size() == 1; }))
                return *namesByIndex[missingHour % length].begin();
        }
        return "none";
    }
    void fillSeats(bool isCorrect)
    {
        // All answers are worked out before the first tap, so that a wrong symbol put on the clock
        // can't disturb the reading of the other gaps.
        const auto gaps = find("icon_question");
        std::vector<std::string> answers;
        for (const FoundNode& gap : gaps)
            answers.push_back(answerAt(gap.hour));
        for (int i = 0; i < static_cast<int>(gaps.size()); ++i)
        {
            game.player.tap(gaps[i].place);
            // The same symbol names occur on the clock and on the keys, hence the `false`. If
            // `isCorrect` is false, the first key that differs from the answer is tapped.
            for (const FoundNode& key : find("symbol_*", false))
                if ((key.name == answers[i]) == isCorrect)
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
        // After the last pattern no gaps appear any more, so leaving the play state also ends the
        // wait.
        game.player.waitFor([&] { return find("icon_question").size() == 3 || !game.isAt("play"); });
        game.player.wait(0.5);
    }

    PlayedGame game{6};
};

} // namespace

TEST_F(RodirAdududTest, PaysForEachPatternAndTheSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 5; ++level)
    {
        EXPECT_EQ(game["level"], level);
        fillSeats(true);
        game.player.tap("icon_submit");
        // Level 2 with 20 seconds left pays 30 + 60 + 20 = 110 points.
        expectedScore += 30 + 30 * level + game["time"].integer();
        waitForDeal();
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
    // Without the seconds, the five levels pay 60 + 90 + 120 + 150 + 180 = 600. The rest proves
    // that the time left was really paid, with more than 30 seconds a level on average.
    EXPECT_GT(expectedScore, 600 + 150);
}

TEST_F(RodirAdududTest, EndsWithTheThirdFailure)
{
    fillSeats(true);
    game.player.waitFor([&] { return game["time"] == 0; }, 40); // answers count without the submit key, too
    waitForDeal();
    // Level 1 pays 30 + 30, and nothing for the time, which has run out.
    EXPECT_EQ(game["score"], 60);

    fillSeats(false);
    game.player.tap("icon_submit");
    waitForDeal();
    // A failure costs 30 points and leaves the level as it is.
    EXPECT_EQ(game["level"], 2);
    EXPECT_EQ(game["score"], 30);

    game.player.waitFor([&] { return game["time"] == 0; }, 40); // no symbol placed
    waitForDeal();
    EXPECT_EQ(game["score"], 0);

    fillSeats(false);
    game.player.tap("icon_submit");
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 0);
}
