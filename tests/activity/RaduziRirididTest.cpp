#include "app/activity/thinking/raduziriridid/Numbers.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

using namespace stage;
using namespace raduziriridid;

TEST(RaduziRiridid, BuildsFloorsWhoseNeighboursAddUp)
{
    Random random;
    for (int pyramid = 0; pyramid < 2000; ++pyramid)
    {
        Numbers above = {randomNumber(random) + randomNumber(random)};
        for (int size = 2; size <= 6; ++size)
        {
            const Numbers floor = floorBeneath(above, randomNumber(random));
            ASSERT_EQ(floor.size(), size);
            for (int i = 0; i < size - 1; ++i)
                EXPECT_EQ(floor[i] + floor[i + 1], above[i]);
            for (const int number : floor)
                EXPECT_LT(std::abs(number), 1000);
            above = floor;
        }
    }
}

TEST(RaduziRiridid, WritesNumbersOnly)
{
    EXPECT_EQ(textAfter("", '7'), "7");
    EXPECT_EQ(textAfter("-", '7'), "-7");
    EXPECT_EQ(textAfter("", MINUS), "-");
    EXPECT_EQ(textAfter("-", MINUS), std::nullopt);
    EXPECT_EQ(textAfter("12", MINUS), "12");
    EXPECT_EQ(textAfter("12", BACKSPACE), "1");
    EXPECT_EQ(textAfter("", BACKSPACE), "");
    EXPECT_EQ(textAfter("-1234", '5'), std::nullopt);

    EXPECT_TRUE(isNumber("007", 7));
    EXPECT_TRUE(isNumber("-0", 0));
    EXPECT_FALSE(isNumber("-", 0));
    EXPECT_FALSE(isNumber("", 0));
}

namespace
{

class RaduziRirididTest : public testing::Test
{
protected:
    // The stones of a floor, from left to right. The lowest floor has the number 0, the next one above it 1.
    std::vector<Rect> stones(int floorNumber)
    {
        std::vector<Rect> all;
        for (const Node* const stone : game.player.findAll("stone_*"))
            all.push_back(game.player.seenPart(*stone));
        const float floorY = std::ranges::max(all, {}, &Rect::y).y - 98 * floorNumber;
        std::erase_if(all, [&](const Rect& stone) { return std::abs(stone.y - floorY) > 20; });
        std::ranges::sort(all, {}, &Rect::x);
        return all;
    }
    std::optional<int> numberOn(const Rect& stone)
    {
        for (const auto& [text, box] : game.player.texts())
            if (stone.contains(box.center()))
                return std::stoi(text);
        return {};
    }
    // The numbers that belong on the lowest floor.
    Numbers solution()
    {
        Numbers above;
        for (const Rect& stone : stones(1))
            above.push_back(*numberOn(stone));
        const auto base = stones(0);
        if (const auto first = numberOn(base[0]))
            return floorBeneath(above, *first);
        return floorBeneath(above, above[0] - *numberOn(base[1]));
    }
    void write(const Rect& stone, int number)
    {
        game.player.tap(stone.center());
        const auto keys = game.player.findAll("icon_button");
        for (const char key : std::to_string(number))
            game.player.tap(game.player.seenPart(*keys[std::string("123 456-7890").find(key)]).center());
    }
    void fillIn(const Numbers& numbers)
    {
        const auto base = stones(0);
        for (std::size_t i = 0; i < base.size(); ++i)
            if (!numberOn(base[i]))
                write(base[i], numbers[i]);
    }

    PlayedGame game{16};
};

} // namespace

TEST_F(RaduziRirididTest, PaysForFiveFloorsAndTheSecondsLeft)
{
    int score = 0;
    for (int level = 1; level <= 5; ++level)
    {
        game.player.wait(1);
        EXPECT_EQ(game["level"], level);
        ASSERT_EQ(stones(0).size(), level + 1);
        EXPECT_FALSE(game.player.sees("icon_submit"));
        fillIn(solution());
        game.player.tap("icon_submit");
        game.player.wait(0.5 * level - 0.2);
        score += 20 * level;
        EXPECT_EQ(game["score"], score);
        if (level < 5)
            game.player.waitFor([&] { return game["level"] == level + 1; });
    }
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 50);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_NEAR(game["score"].number(), 300 + secondsLeft, 1); // the clock runs while results are shown
}

TEST_F(RaduziRirididTest, KeepsAWrongStoneBlankUntilItIsCorrected)
{
    game.player.wait(1);
    fillIn(solution());
    game.player.tap("icon_submit");
    game.player.wait(2);

    Numbers numbers = solution();
    const Rect wrongStone = stones(0)[2];
    const int rightNumber = std::exchange(numbers[2], 5000);
    fillIn(numbers);
    game.player.tap("icon_submit");
    game.player.wait(1);
    EXPECT_EQ(game["score"], 20 + 20 - 5);
    EXPECT_EQ(game.player.findAll("stone_blank").size(), 1);

    for (int i = 0; i < 4; ++i)
        game.player.tap("icon_delete"); // the wrong stone is still selected
    EXPECT_FALSE(game.player.sees("icon_submit"));
    game.player.tap(wrongStone.center());
    write(wrongStone, rightNumber);
    game.player.tap("icon_submit");
    game.player.wait(1);
    EXPECT_EQ(game["score"], 55);
    EXPECT_EQ(game["level"], 3);
}

TEST_F(RaduziRirididTest, ReportsAllResultsHoweverFastAStoneIsCorrected)
{
    for (int level = 1; level <= 3; ++level)
    {
        game.player.wait(1);
        Numbers numbers = solution();
        if (level == 3)
            numbers[0] *= 10;
        fillIn(numbers);
        game.player.tap("icon_submit");
        if (level == 3)
        {
            game.player.tap(stones(0)[0].center());
            game.player.tap("icon_delete");
            game.player.tap("icon_submit");
        }
        EXPECT_TRUE(game.player.waitFor([&] { return game["level"] == level + 1; }, 3));
    }
    EXPECT_EQ(game["score"], 20 + 40 + 60 - 5);
}

TEST_F(RaduziRirididTest, CountsAFloorSubmittedInTheLastSecond)
{
    for (int level = 1; level <= 3; ++level)
    {
        game.player.wait(1);
        fillIn(solution());
        if (level == 3)
            game.player.waitFor([&] { return game["time"] == 1; }, 120);
        game.player.tap("icon_submit");
        game.player.waitFor([&] { return game["level"] == level + 1; }, 3);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 120);
}
