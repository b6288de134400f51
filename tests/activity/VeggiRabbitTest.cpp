/*
 * Checks the rules of Garden by playing it directly, then the running game by rebuilding its
 * garden from the pictures on the stage. Both ways share bestMove, a greedy player that rates each
 * pair of a veggie and a free bed. The direct test plays whole turns: move, take the streak, and
 * drop more veggies only if nothing was taken. The fixture has to read the garden before it can
 * turn cells into places on the stage, because reading also sets the scale and the left edge.
 */
#include "app/activity/imagination/veggirabbit/Garden.h"
#include "stage/data/TextFile.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <functional>

using namespace stage;
using veggirabbit::Garden;

namespace
{

struct Move
{
    Cell from, to;
    std::size_t worth = 0;
};

Xml readDocument()
{
    return *Xml::parse(readTextFile("assets/imagination/veggirabbit/veggirabbit_data.xml").value());
}

// The best move for a player who looks only one move ahead, and prefers long lines and green beds.
Move bestMove(const Garden& garden, const std::function<bool(Cell)>& isGreen)
{
    std::vector<Move> moves;
    for (int i = 0; i < garden.size(); ++i)
        for (int j = 0; j < garden.size(); ++j)
        {
            const Cell from = garden.cellOf(i), to = garden.cellOf(j);
            if (garden.at(from) == Garden::EMPTY || !garden.isFree(to))
                continue;
            // Tried on a copy and without regard to the way there, which is looked for only after
            // sorting.
            Garden triedGarden = garden;
            triedGarden.put(to, garden.at(from));
            triedGarden.take(from);
            // Squares favour long lines, but a green bed weighs more: three in a line with one
            // green bed are worth 9 + 20 = 29, five without any 25. A veggie alone in its line
            // adds nothing.
            std::size_t worth = 0;
            for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
                if (const auto line = triedGarden.lineThrough(to, step); line.size() > 1)
                    worth += line.size() * line.size() + 20 * std::ranges::count_if(line, isGreen);
            moves.push_back({from, to, worth});
        }
    // Equal moves keep the order of the cells, so that the same garden leads to the same move.
    std::ranges::stable_sort(moves, std::greater(), &Move::worth);
    for (const Move& move : moves)
        if (Garden triedGarden = garden; !triedGarden.move(move.from, move.to).empty())
            return move;
    // No veggie can go anywhere: from and to are both {0, 0}.
    return {};
}

} // namespace

// Also checks that the player finds a move each time.
TEST(VeggiRabbitTest, LetsASimplePlayerClearTheGardensOrFillThem)
{
    const Xml document = readDocument();
    // The fixed seed makes the number of gardens won repeatable.
    Random random{7};
    int wonCount = 0;
    for (const Xml& level : document.children("level"))
        for (int round = 0; round < 4; ++round)
        {
            Garden garden(level, random);
            // drop() returns the cells where veggies have landed; none means that there was no
            // room.
            bool isFull = garden.drop().empty();
            for (int moveCount = 0; garden.hasGreenBeds() && !isFull; ++moveCount)
            {
                ASSERT_LT(moveCount, 300);
                // Streaks can empty the garden. Then there is nothing to move, and the turn only
                // drops.
                if (garden.hasVeggies())
                {
                    const Move move = bestMove(garden, [&](Cell cell) { return garden.isGreen(cell); });
                    const int kind = garden.at(move.from);
                    const auto path = garden.move(move.from, move.to);
                    ASSERT_GE(path.size(), 2);
                    for (std::size_t i = 1; i < path.size(); ++i)
                        EXPECT_TRUE(path[i].isBeside(path[i - 1]) && garden.isBed(path[i]));
                    EXPECT_EQ(garden.at(move.to), kind);
                    // After a streak the player moves again without a drop.
                    if (!garden.takeStreak(move.to).empty())
                        continue;
                }
                const auto landedCells = garden.drop();
                // Landing can complete streaks too. They are taken before the free beds are
                // counted, since they make room.
                for (const Cell cell : landedCells)
                    garden.takeStreak(cell);
                isFull = landedCells.empty() || garden.countFreeBeds() == 0;
            }
            // If the garden isn't full, the loop has ended because no green bed is left.
            wonCount += !isFull;
        }
    EXPECT_GE(wonCount, 15);
}

TEST(VeggiRabbitTest, TakesACrossingOnceAndGoesRoundCorners)
{
    const Xml level = *Xml::parse("<level types='2' targets='9' pairs='2,1'>###@ ###@ ###@ @@@#</level>");
    Random random;
    Garden garden(level, random);
    // With these, the only free neighbour of {0, 0} is {1, 0}, and that leads only to the taken
    // beds {1, 1} and {2, 0}.
    for (const Cell cell : {Cell{0, 1}, Cell{1, 1}, Cell{2, 0}, Cell{2, 2}})
        garden.put(cell, 1);
    garden.put({0, 0}, 1);
    EXPECT_TRUE(garden.move({0, 0}, {3, 3}).empty());
    EXPECT_TRUE(garden.move({0, 0}, {2, 1}).empty()); // the veggie is shut in
    garden.take({2, 0});
    // The path includes both ends: {0, 0}, {1, 0}, {2, 0}.
    EXPECT_EQ(garden.move({0, 0}, {2, 0}).size(), 3);
    EXPECT_TRUE(garden.takeStreak({2, 0}).empty());
    garden.put({2, 1}, 1);
    // Three in row 1 and three in column 2 share {2, 1}: 3 + 3 - 1 = 5.
    EXPECT_EQ(garden.takeStreak({2, 1}).size(), 5);
    EXPECT_FALSE(garden.hasVeggies());
    EXPECT_TRUE(garden.hasGreenBeds()); // the beds outside the streak stay green
}

namespace
{

class VeggiRabbitGameTest : public testing::Test
{
protected:
    Garden readGarden()
    {
        const Xml document = readDocument();
        Random random;
        Garden garden(document.children("level")[game["level"].integer() - 1], random);
        // The garden is as large as fits and centred. With 8 rows and 8 columns a cell measures
        // min(82, 160) = 82, so the left edge is at 640 - 8 * 82 / 2 = 312.
        scale = std::min(656.f / static_cast<float>(garden.rows), 1280.f / static_cast<float>(garden.cols))
            / CELL_SIZE;
        leftX = 640 - static_cast<float>(garden.cols) * CELL_SIZE * scale / 2;
        for (int kind = 0; kind < 6; ++kind)
            for (const Node* const veggie : game.player.findAll("veggi_" + std::to_string(kind)))
                garden.put(cellOf(*veggie), kind);
        return garden;
    }
    // Reverses what tap() does, from a point inside the picture. Valid only after readGarden() has
    // set scale and leftX.
    Cell cellOf(const Node& picture) const
    {
        return GRID.cellAt((picture.toStage({56, 56}) - Point{leftX, 64}) * (1 / scale));
    }
    void tap(Cell cell) { game.player.tap(Point{leftX, 64} + GRID.middleOf(cell) * scale); }

    // Makes the move. Returns how many veggies it removes.
    int play(const Move& move, Garden garden)
    {
        // Played on the parameter's own copy, to learn which streak the taps will bring.
        garden.move(move.from, move.to);
        tap(move.from);
        tap(move.to);
        return static_cast<int>(garden.takeStreak(move.to).size());
    }

    static constexpr float CELL_SIZE = 128;
    static constexpr Grid GRID{{}, CELL_SIZE};
    PlayedGame game{54};
    float scale = 1, leftX = 0;
};

} // namespace

TEST_F(VeggiRabbitGameTest, RewardsStreaksAndTheSecondsLeft)
{
    while (!game.isAt("game_over"))
    {
        game.player.wait(0.5);
        const int level = game["level"].integer();
        const Garden garden = readGarden();
        // The green beds are taken from the screen, as readGarden() copies only the veggies from
        // there.
        const auto greenBeds = game.player.findAll("tex_target");
        const auto isGreen = [&](Cell cell) {
            return std::ranges::any_of(greenBeds,
                                       [&](const Node* greenBed) { return cellOf(*greenBed) == cell; });
        };
        const int score = game["score"].integer(), secondsLeft = game["time"].integer();
        const int removedCount = play(bestMove(garden, isGreen), garden);
        game.player.wait(1.35);
        if (game["level"] == level + 1)
        {
            // The seconds were read before the move, and the clock may have gone on since.
            EXPECT_NEAR(game["score"].integer(), score + 10 * removedCount + secondsLeft, 2);
        }
        if (game["level"] != level)
            game.player.wait(2);
    }
    EXPECT_GT(game["score"].integer(), 500);
}
