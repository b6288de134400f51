/*
 * These tests check a number pyramid in which each stone holds the sum of the two stones beneath
 * it. The plain tests call the number and text functions directly, while the fixture plays the
 * running game through what the screen shows. Its helpers build on each other: the stones are
 * found by position, their numbers read from the texts lying on them, the lowest floor worked out
 * from the floor above, and the blank stones filled by tapping keys. A floor is then submitted
 * with its own icon, which shows up only when no stone is blank.
 */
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
    for (int pyramidNumber = 0; pyramidNumber < 2000; ++pyramidNumber)
    {
        // The top stone alone is a sum of two random numbers; each floor below follows from the
        // one above and one random first number.
        Numbers upperFloor = {randomNumber(random) + randomNumber(random)};
        for (int size = 2; size <= 6; ++size)
        {
            // The second argument becomes the leftmost stone, and the others follow by
            // subtraction: beneath {10}, a first number of 4 gives {4, 6}.
            const Numbers floor = floorBeneath(upperFloor, randomNumber(random));
            ASSERT_EQ(floor.size(), size);
            for (int i = 0; i < size - 1; ++i)
                EXPECT_EQ(floor[i] + floor[i + 1], upperFloor[i]);
            for (const int number : floor)
                EXPECT_LT(std::abs(number), 1000);
            upperFloor = floor;
        }
    }
}

TEST(RaduziRiridid, WritesNumbersOnly)
{
    EXPECT_EQ(textAfter("", '7'), "7");
    EXPECT_EQ(textAfter("-", '7'), "-7");
    EXPECT_EQ(textAfter("", MINUS), "-");
    // The empty optional means that the key is refused, whereas a minus after digits gives back
    // the same text. A minus thus counts only at the start.
    EXPECT_EQ(textAfter("-", MINUS), std::nullopt);
    EXPECT_EQ(textAfter("12", MINUS), "12");
    EXPECT_EQ(textAfter("12", BACKSPACE), "1");
    EXPECT_EQ(textAfter("", BACKSPACE), "");
    EXPECT_EQ(textAfter("-1234", '5'), std::nullopt);

    // The value is compared, not the spelling, so leading zeros and a negative zero are accepted.
    // A lone minus or an empty text is no number, not even 0.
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
        std::vector<Rect> found;
        for (const Node* const stone : game.player.findAll("stone_*"))
            found.push_back(game.player.visiblePart(*stone));
        // The y axis points down, so the largest y belongs to the lowest floor, and each floor
        // lies 98 units higher. With the lowest at 500, floor 1 is looked for around 402, give or
        // take 20. At least one stone must be on the screen, as an empty list has no maximum.
        const float floorY = std::ranges::max(found, {}, &Rect::y).y - 98 * floorNumber;
        std::erase_if(found, [&](const Rect& stone) { return std::abs(stone.y - floorY) > 20; });
        std::ranges::sort(found, {}, &Rect::x);
        return found;
    }
    // A number is a text of its own, matched to a stone when its centre lies inside the stone. A
    // blank stone gives an empty optional.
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
        Numbers upperFloor;
        // Every stone of this floor must show its number, because the optional is read without a
        // check.
        for (const Rect& stone : stones(1))
            upperFloor.push_back(*numberOn(stone));
        const auto lowestStones = stones(0);
        if (const auto first = numberOn(lowestStones[0]))
            return floorBeneath(upperFloor, *first);
        // If only the second stone is given, the first is the difference: 10 above and 6 in second
        // place make 4. One of the first two stones therefore has to be numbered.
        return floorBeneath(upperFloor, upperFloor[0] - *numberOn(lowestStones[1]));
    }
    void write(const Rect& stone, int number)
    {
        game.player.tap(stone.center());
        const auto keys = game.player.findAll("icon_button");
        // The string follows the order in which the buttons are found, and its space holds the
        // place of a button that writes no character. For -12 the indices are 7, 0 and 1.
        for (const char key : std::to_string(number))
            game.player.tap(game.player.visiblePart(*keys[std::string("123 456-7890").find(key)]).center());
    }
    void fillIn(const Numbers& numbers)
    {
        const auto lowestStones = stones(0);
        // Stones that already show a number are skipped, so given numbers and earlier entries
        // survive, and a second call writes only what is still blank.
        for (std::size_t i = 0; i < lowestStones.size(); ++i)
            if (!numberOn(lowestStones[i]))
                write(lowestStones[i], numbers[i]);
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
        // The wait grows with the level, from 0.3 seconds at level 1 to 2.3 at level 5, because
        // the score is complete later on longer floors.
        game.player.wait(0.5 * level - 0.2);
        score += 20 * level;
        EXPECT_EQ(game["score"], score);
        if (level < 5)
            game.player.waitFor([&] { return game["level"] == level + 1; });
    }
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 50);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // The five floors bring 20 + 40 + 60 + 80 + 100 = 300, and each second left adds a point. The
    // clock may move on after it was read, hence the tolerance of 1.
    EXPECT_NEAR(game["score"].number(), 300 + secondsLeft, 1);
}

TEST_F(RaduziRirididTest, KeepsAWrongStoneBlankUntilItIsCorrected)
{
    game.player.wait(1);
    fillIn(solution());
    game.player.tap("icon_submit");
    game.player.wait(2);

    Numbers numbers = solution();
    const Rect wrongStone = stones(0)[2];
    // The right number is kept for the correction below.
    const int rightNumber = std::exchange(numbers[2], 5000);
    fillIn(numbers);
    game.player.tap("icon_submit");
    game.player.wait(1);
    // Level 1 gave 20; in level 2 one right stone gives 20 and the wrong one takes 5.
    EXPECT_EQ(game["score"], 20 + 20 - 5);
    EXPECT_EQ(game.player.findAll("stone_blank").size(), 1);

    // 5000 has four digits, so four taps empty the stone, which also hides the submit icon.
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
        // The result is not checked here, since the time may run out before a fourth level starts.
        game.player.waitFor([&] { return game["level"] == level + 1; }, 3);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 120);
}
