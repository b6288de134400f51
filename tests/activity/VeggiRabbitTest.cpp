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

Xml levels()
{
    return *Xml::parse(readTextFile("assets/imagination/veggirabbit/veggirabbit_data.xml").value());
}

// That of a player who looks one move ahead: long lines, best of all on green.
Move bestMove(const Garden& garden, const std::function<bool(Cell)>& isGreen)
{
    std::vector<Move> moves;
    for (int i = 0; i < garden.size(); ++i)
        for (int j = 0; j < garden.size(); ++j)
        {
            const Cell from = garden.cellOf(i), to = garden.cellOf(j);
            if (garden.at(from) == Garden::EMPTY || !garden.isFree(to))
                continue;
            Garden tried = garden;
            tried.put(to, garden.at(from));
            tried.take(from);
            std::size_t worth = 0;
            for (const Cell step : {Cell{1, 0}, Cell{0, 1}})
                if (const auto line = tried.lineThrough(to, step); line.size() > 1)
                    worth += line.size() * line.size() + 20 * std::ranges::count_if(line, isGreen);
            moves.push_back({from, to, worth});
        }
    std::ranges::stable_sort(moves, std::greater(), &Move::worth);
    for (const Move& move : moves)
        if (Garden tried = garden; !tried.move(move.from, move.to).empty())
            return move;
    return {};
}

} // namespace

// None is ever left without a move.
TEST(VeggiRabbitTest, LetsASimplePlayerClearTheGardensOrFillThem)
{
    const Xml document = levels();
    Random random{7};
    int noWon = 0;
    for (const Xml& level : document.children("level"))
        for (int game = 0; game < 4; ++game)
        {
            Garden garden(level, random);
            bool isFull = garden.drop().empty();
            for (int noMoves = 0; garden.hasGreens() && !isFull; ++noMoves)
            {
                ASSERT_LT(noMoves, 300);
                if (garden.hasVeggies())
                {
                    const Move move = bestMove(garden, [&](Cell cell) { return garden.isGreen(cell); });
                    const int kind = garden.at(move.from);
                    const auto way = garden.move(move.from, move.to);
                    ASSERT_GE(way.size(), 2);
                    for (std::size_t i = 1; i < way.size(); ++i)
                        EXPECT_TRUE(way[i].isBeside(way[i - 1]) && garden.isBed(way[i]));
                    EXPECT_EQ(garden.at(move.to), kind);
                    if (!garden.takeStreak(move.to).empty())
                        continue;
                }
                const auto landed = garden.drop();
                for (const Cell cell : landed)
                    garden.takeStreak(cell);
                isFull = landed.empty() || garden.noFree() == 0;
            }
            noWon += !isFull;
        }
    EXPECT_GE(noWon, 15);
}

TEST(VeggiRabbitTest, TakesACrossingOnceAndGoesRoundCorners)
{
    const Xml level = *Xml::parse("<level types='2' targets='9' pairs='2,1'>###@ ###@ ###@ @@@#</level>");
    Random random;
    Garden garden(level, random);
    for (const Cell cell : {Cell{0, 1}, Cell{1, 1}, Cell{2, 0}, Cell{2, 2}})
        garden.put(cell, 1);
    garden.put({0, 0}, 1);
    EXPECT_TRUE(garden.move({0, 0}, {3, 3}).empty());
    EXPECT_TRUE(garden.move({0, 0}, {2, 1}).empty()); // it is shut in
    garden.take({2, 0});
    EXPECT_EQ(garden.move({0, 0}, {2, 0}).size(), 3);
    EXPECT_TRUE(garden.takeStreak({2, 0}).empty());
    garden.put({2, 1}, 1);
    EXPECT_EQ(garden.takeStreak({2, 1}).size(), 5);
    EXPECT_FALSE(garden.hasVeggies());
    EXPECT_TRUE(garden.hasGreens()); // the other beds
}

namespace
{

class VeggiRabbitGameTest : public testing::Test
{
protected:
    static constexpr float SCALE = 656.f / (7 * 128);
    static constexpr float LEFT = 640 - 5 * 128 * SCALE;

    static Point placeOf(Cell cell) { return Point{LEFT, 64} + Grid{{}, 128}.middleOf(cell) * SCALE; }
    static Cell cellOf(const Node& picture)
    {
        const Point middle = picture.toStage({56, 56});
        return Grid{{}, 128}.cellAt((middle - Point{LEFT, 64}) * (1 / SCALE));
    }
    // The first garden as it is seen.
    Garden look()
    {
        const Xml document = levels();
        Random random;
        Garden garden(document.child("level"), random);
        for (int kind = 0; kind < 6; ++kind)
            for (const Node* const veggie : game.player.findAll("veggi_" + std::to_string(kind)))
                garden.put(cellOf(*veggie), kind);
        return garden;
    }

    PlayedGame game{54};
};

} // namespace

TEST_F(VeggiRabbitGameTest, RewardsStreaksAndTheSecondsLeft)
{
    int expected = 0;
    game.player.wait(0.5);
    while (game["level"] == 1 && game.isAt("play"))
    {
        Garden garden = look();
        const auto greens = game.player.findAll("tex_target");
        const Move move = bestMove(garden,
                                   [&](Cell cell) {
                                       return std::ranges::any_of(greens,
                                                                  [cell](const Node* green)
                                                                  { return cellOf(*green) == cell; });
                                   });
        garden.move(move.from, move.to);
        game.player.tap(placeOf(move.from));
        game.player.tap(placeOf(move.to));
        expected += 10 * static_cast<int>(garden.takeStreak(move.to).size());
        const int secondsLeft = game["time"].integer();
        game.player.wait(1.35);
        if (game["level"] == 2)
            EXPECT_NEAR(game["score"].integer(), expected + secondsLeft, 2);
    }
    const int score = game["score"].integer();
    EXPECT_GT(score, 30);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 70));
    EXPECT_EQ(game["score"], score);
}
