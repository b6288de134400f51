/*
 * Tests the table of gifts by itself and then plays whole games on it. The fixture rebuilds a
 * `Table` from the drawn gifts before each choice, so that the table's own grouping picks the next
 * tap. The expected score is kept beside the game's and corrected by each level's bonus.
 */
#include "app/activity/composition/collapse/Table.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using collapse::Table;

TEST(BirthdayGifts, ClosesAllEmptyColumnsTogether)
{
    Table table;
    for (const int col : {1, 2, 5, 11})
        table.put({col, 5}, col);
    table.put({5, 4}, 0);
    // All five gifts move, since column 0 is empty: columns 1, 2, 5 and 11 become 0, 1, 2 and 3.
    // The gift in row 4 goes along with its column from 5 to 2.
    EXPECT_EQ(table.closeColumns().size(), 5);
    for (const auto& [col, kind] : {std::pair{0, 1}, {1, 2}, {2, 5}, {3, 11}, {4, Table::EMPTY}})
        EXPECT_EQ(table.at({col, 5}), kind);
    EXPECT_EQ(table.at({2, 4}), 0);
    EXPECT_TRUE(table.closeColumns().empty());
}

namespace
{

class BirthdayGiftsTest : public testing::Test
{
protected:
    // The last character of a picture's name is the kind, so this works for kinds 0 to 9 only.
    Table readBoard()
    {
        Table table;
        for (const Node* const gift : game.player.findAll("item_*"))
            table.put(grid.cellAt(gift->toStage(gift->pivot()) - origin), gift->pictureName().back() - '0');
        return table;
    }
    // Returns a group of one, or else the largest group, which may also be a single gift. An empty
    // result ends the loop over a level.
    std::vector<Cell> findGroup(bool isLone)
    {
        const Table table = readBoard();
        std::vector<Cell> best;
        for (int index = 0; index < table.size(); ++index)
            if (const auto group = table.groupAt(table.cellOf(index));
                isLone ? group.size() == 1 : group.size() > best.size())
                best = group;
        return best;
    }
    void take(Cell cell)
    {
        game.player.tap(origin + grid.middleOf(cell));
        game.player.wait(0.85);
    }

    PlayedGame game{49};
    const Grid grid{{12, 6}, 96};
    const Point origin{64, 144};
};

} // namespace

TEST_F(BirthdayGiftsTest, GivesAPointForEachGiftAndTheSecondsLeft)
{
    game.player.wait(1);
    int expectedScore = 0;
    for (int level = 1; level <= 10; ++level)
    {
        ASSERT_EQ(readBoard().gaps().size(), 0);
        for (auto group = findGroup(false); !group.empty(); group = findGroup(false))
        {
            if (group.size() == 1)
                expectedScore = std::max(0, expectedScore - 10);
            expectedScore += static_cast<int>(group.size());
            // Read before the tap, because the last gift brings the bonus at once.
            const int secondsLeft = game["time"].integer();
            take(group.front());
            if (!readBoard().isEmpty())
            {
                EXPECT_EQ(game["score"], expectedScore);
                continue;
            }
            const int bonus = game["score"].integer() - expectedScore;
            // The clock may tick between reading it and taking the last gift, hence the tolerance
            // of 1.
            if (level == 10)
                EXPECT_EQ(bonus, 0);
            else
                EXPECT_NEAR(bonus, secondsLeft, 1);
            expectedScore += bonus;
        }
        game.player.wait(3);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], expectedScore);
}

TEST_F(BirthdayGiftsTest, TakesTenPointsForALoneGift)
{
    game.player.wait(1);
    take(findGroup(true).front());
    EXPECT_EQ(game["score"], 1); // losing 10 points leaves 0, not less, and then the gift gives 1
    take(findGroup(false).front());
    const int score = game["score"].integer();
    // Above 10 points the next loss is taken in full and not cut off at 0.
    EXPECT_GT(score, 10);
    take(findGroup(true).front());
    EXPECT_EQ(game["score"], score - 10 + 1);
}
