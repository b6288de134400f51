#include "app/activity/space/rovuzevozavu/Wood.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using rovuzevozavu::Wood;

namespace
{

constexpr int CELL_COUNT = Wood::FIELD.size();

int countBushes(const Wood& wood)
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

// Returns the cells of the fox's way out, and the free cells beside them. In all woods of these tests, bushes
// in some of these cells are enough to trap the fox.
std::vector<Cell> cellsToTry(const Wood& wood)
{
    std::vector<Cell> cells;
    for (Wood futureWood = wood; !futureWood.hasEscaped(); futureWood.move(cells.back()))
        if (const auto step = futureWood.nextStep())
            cells.push_back(*step);
        else
            return {};
    const std::vector<Cell> wayOut = cells;
    for (const Cell cell : wayOut)
        for (const Cell neighbour : Wood::FIELD.neighboursOf(cell))
            if (wood.isFree(neighbour) && !std::ranges::count(cells, neighbour))
                cells.push_back(neighbour);
    return cells;
}

// Returns whether the fox can be trapped with `bushCount` bushes now and one more after each of its steps.
bool canBeTrapped(const Wood& wood, int bushCount)
{
    const std::vector<Cell> cells = cellsToTry(wood);
    for (const Cell cell : cells)
    {
        Wood nextWood = wood;
        nextWood.plant(cell);
        if (bushCount == 1)
            nextWood.move(nextWood.nextStep().value_or(nextWood.fox()));
        if (!nextWood.hasEscaped() && canBeTrapped(nextWood, std::max(1, bushCount - 1)))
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
    Wood readWood()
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
    // Plants bushes, in the fox's way if `isCareful`, else far from it, until the fox is trapped or has
    // escaped. Returns whether it is trapped.
    bool play(bool isCareful)
    {
        for (int bushCount = 1;; ++bushCount)
        {
            const Wood wood = readWood();
            int freeIndex = 0;
            while (!wood.isFree(Wood::FIELD.cellOf(freeIndex)))
                ++freeIndex;
            const Cell farCell = Wood::FIELD.cellOf(freeIndex);
            plant(isCareful ? wood.nextStep().value_or(farCell) : farCell);
            if (bushCount < 3)
                continue;
            const bool isTrapped = !readWood().nextStep();
            game.player.wait(1.1);
            if (isTrapped || readWood().hasEscaped())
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
            const Wood wood = Wood::deal(level, random);
            EXPECT_FALSE(wood.isBush(wood.fox()));
            EXPECT_LE(countBushes(wood), maxBushes);
            EXPECT_GE(countBushes(wood), maxBushes - 4); // some bushes share a cell
        }
}

TEST(RovuZevOzavuWood, CanTrapEveryFox)
{
    Random random;
    for (int i = 0; i < 50; ++i)
        for (const int level : {1, 5})
            EXPECT_TRUE(canBeTrapped(Wood::deal(level, random), 3)) << "wood " << i << " of level " << level;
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
    int expectedScore = 0, level = 1;
    for (const bool isCareful : {true, true, true, false})
    {
        game.player.until("Place 3 More Bushes");
        game.player.wait(0.3);
        plant(readWood().fox()); // no bush can grow under the fox
        const bool isTrapped = play(isCareful);
        expectedScore = isTrapped ? expectedScore + 20 : std::max(0, expectedScore - 5);
        level += isTrapped;
        EXPECT_EQ(game["score"], expectedScore);
        EXPECT_EQ(game["level"], level);
        EXPECT_TRUE(isCareful || !isTrapped);
    }
    EXPECT_GT(level, 1);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 190));
    EXPECT_EQ(game["score"], expectedScore);
}
