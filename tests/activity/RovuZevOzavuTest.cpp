#include "app/activity/space/rovuzevozavu/Wood.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using rovuzevozavu::Wood;

namespace
{

constexpr int CELL_COUNT = Wood::FIELD.size();

int bushesIn(const Wood& wood)
{
    int count = 0;
    for (int index = 0; index < CELL_COUNT; ++index)
        count += wood.isBush(Wood::FIELD.cellOf(index));
    return count;
}

// A wood with bushes all round the fox, except in the cells of `gaps`.
Wood woodWithRing(const std::vector<Cell>& gaps)
{
    Wood wood({});
    for (const Cell cell : Wood::FIELD.neighboursOf(wood.fox()))
        if (!std::ranges::count(gaps, cell))
            wood.plant(cell);
    return wood;
}

// The cells of the fox's way out, and the free cells beside them. A few woods need a bush elsewhere, but none
// in these tests does.
std::vector<Cell> whereToPlant(const Wood& wood)
{
    std::vector<Cell> cells;
    for (Wood ahead = wood; !ahead.hasEscaped(); ahead.move(cells.back()))
        if (const auto step = ahead.nextStep())
            cells.push_back(*step);
        else
            return {};
    const std::vector<Cell> way = cells;
    for (const Cell cell : way)
        for (const Cell beside : Wood::FIELD.neighboursOf(cell))
            if (wood.isFree(beside) && !std::ranges::count(cells, beside))
                cells.push_back(beside);
    return cells;
}

// Returns whether the fox can be trapped with `bushCount` bushes now and one more after each of its steps.
bool canBeTrapped(const Wood& wood, int bushCount)
{
    const std::vector<Cell> cells = whereToPlant(wood);
    for (const Cell cell : cells)
    {
        Wood next = wood;
        next.plant(cell);
        if (bushCount == 1)
            next.move(next.nextStep().value_or(next.fox()));
        if (!next.hasEscaped() && canBeTrapped(next, std::max(1, bushCount - 1)))
            return true;
    }
    return cells.empty();
}

class RovuZevOzavuTest : public testing::Test
{
protected:
    Point placeOf(Cell cell)
    {
        return game.player.find("hexa_tile")->parent()->toStage(Wood::FIELD.middleOf(cell));
    }
    Wood readBoard()
    {
        Wood wood({});
        for (const Node* const bush : game.player.findAll("wall_tile"))
            wood.plant(Wood::FIELD.cellAt(bush->position()));
        wood.move(Wood::FIELD.cellAt(game.player.find("fox_*")->position()));
        return wood;
    }
    void plant(Cell cell)
    {
        game.player.tap(placeOf(cell));
        game.player.wait(0.1);
    }
    // Plants bushes until the fox is trapped or has escaped. They stand in its way if `isCareful`, else
    // far away. Returns whether it is trapped.
    bool play(bool isCareful)
    {
        for (int bushCount = 1;; ++bushCount)
        {
            const Wood before = readBoard();
            int freeIndex = 0;
            while (!before.isFree(Wood::FIELD.cellOf(freeIndex)))
                ++freeIndex;
            const Cell farAway = Wood::FIELD.cellOf(freeIndex);
            plant(isCareful ? before.nextStep().value_or(farAway) : farAway);
            if (bushCount < 3)
                continue;
            const bool isTrapped = !readBoard().nextStep();
            game.player.wait(1.1);
            if (isTrapped || readBoard().hasEscaped())
                return isTrapped;
        }
    }

    PlayedGame game{48};
};

} // namespace

TEST(RovuZevOzavuWood, HasFewerBushesFromLevelToLevel)
{
    Random random;
    for (int i = 0; i < 500; ++i)
        for (const auto& [level, maxBushes] : {std::pair{1, 13}, {4, 10}, {5, 9}, {30, 9}})
        {
            const Wood wood = Wood::grown(level, random);
            EXPECT_FALSE(wood.isBush(wood.fox()));
            EXPECT_LE(bushesIn(wood), maxBushes);
            EXPECT_GE(bushesIn(wood), maxBushes - 4); // some bushes share a cell
        }
}

TEST(RovuZevOzavuWood, CanTrapEveryFox)
{
    Random random;
    for (int i = 0; i < 50; ++i)
        for (const int level : {1, 5})
            EXPECT_TRUE(canBeTrapped(Wood::grown(level, random), 3)) << "wood " << i << " of level " << level;
}

TEST(RovuZevOzavuWood, LetsTheFoxTakeTheShortestOpenWay)
{
    EXPECT_EQ(Wood({}).nextStep(), Cell(4, 1));
    EXPECT_EQ(woodWithRing({{6, 2}}).nextStep(), Cell(6, 2));
    EXPECT_EQ(woodWithRing({}).nextStep(), std::nullopt);

    Wood wood = woodWithRing({{6, 2}});
    wood.move({6, 2});
    EXPECT_FALSE(wood.hasEscaped());
    wood.move(*wood.nextStep());
    wood.move(*wood.nextStep());
    EXPECT_TRUE(wood.hasEscaped());
}

TEST_F(RovuZevOzavuTest, RewardsATrappedFoxAndDealsAgainAfterAnEscape)
{
    int expected = 0, level = 1;
    for (const bool isCareful : {true, true, true, false})
    {
        game.player.until("Place 3 More Bushes");
        game.player.wait(0.3);
        plant(readBoard().fox()); // no bush can grow under the fox
        const bool isTrapped = play(isCareful);
        expected = isTrapped ? expected + 20 : std::max(0, expected - 5);
        level += isTrapped;
        EXPECT_EQ(game["score"], expected);
        EXPECT_EQ(game["level"], level);
        EXPECT_TRUE(isCareful || !isTrapped);
    }
    EXPECT_GT(level, 1);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 190));
    EXPECT_EQ(game["score"], expected);
}
