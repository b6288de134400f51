/*
 * Checks the sums twice: first the generator of problems alone, over 1000 problems, then the
 * running game. The fixture knows the game only by what is drawn: it counts the fruits on each
 * card, reads the number among the texts and taps a fitting pair. Its waits belong to the method,
 * since the cards must lie still before they are counted.
 */
#include "app/activity/composition/addup/Problems.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>

using namespace stage;

TEST(AddUp, HasASolutionForEveryProblem)
{
    Random random;
    addup::Problems problems(random);
    std::vector<int> targets;
    for (int i = 0; i < 1000; ++i)
    {
        const auto [target, values] = problems.next();
        // Two different values must form the sum, so half the target doesn't count: for 10, a 5 is
        // skipped while 3 and 7 fit.
        bool isSolvable = false;
        for (const int value : values)
            isSolvable |= 2 * value != target && std::ranges::count(values, target - value);
        EXPECT_TRUE(isSolvable);
        EXPECT_EQ(std::set(values.begin(), values.end()).size(), 4);
        EXPECT_GE(std::ranges::min(values), 1);
        EXPECT_LT(std::ranges::max(values), target);
        targets.push_back(target);
    }
    // Sixteen different targets come before the first one returns.
    EXPECT_EQ(std::set(targets.begin(), targets.begin() + 16).size(), 16);
    EXPECT_EQ(targets[16], targets[0]);
}

namespace
{

class AddUpTest : public testing::Test
{
protected:
    // Chooses two cards whose fruits add up to the number, or two whose fruits don't.
    void answer(bool isRight)
    {
        game.player.wait(0.8); // until the cards are in their places
        const auto cards = game.player.findAll("texture_board");
        std::vector<int> values;
        for (const Node* const card : cards)
        {
            // A fruit belongs to the card whose visible box contains the fruit's centre.
            const Rect box = game.player.visiblePart(*card);
            values.push_back(static_cast<int>(std::ranges::count_if(
                game.player.findAll("item_*"),
                [&](const Node* fruit) { return box.contains(game.player.visiblePart(*fruit).center()); })));
        }
        const auto texts = game.player.texts();
        const auto target =
            std::ranges::find_if(texts,
                                 [](const auto& writing) {
                                     return writing.text.find_first_not_of("0123456789") == std::string::npos;
                                 });
        // As `k` stays below `i`, no card is paired with itself.
        for (std::size_t i = 0; i < cards.size(); ++i)
            for (std::size_t k = 0; k < i; ++k)
                if ((values[i] + values[k] == std::stoi(target->text)) == isRight)
                {
                    game.player.tap(game.player.visiblePart(*cards[i]).center());
                    game.player.tap(game.player.visiblePart(*cards[k]).center());
                    game.player.wait(1.5);
                    return;
                }
    }

    PlayedGame game{21};
};

} // namespace

TEST_F(AddUpTest, GivesTenPointsForARightSumAndTakesFiveForAWrongOne)
{
    answer(false);
    EXPECT_EQ(game["score"], 0);
    for (int i = 1; i <= 12; ++i)
    {
        answer(true);
        EXPECT_EQ(game["score"], 10 * i);
        // The wrong answer at the start also used up a level, so one right answer leads to level
        // 3.
        EXPECT_EQ(game["level"], i + 2);
    }
    answer(false);
    EXPECT_EQ(game["score"], 115);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 90));
    EXPECT_EQ(game["score"], 115);
}
