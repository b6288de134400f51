/*
 * Checks the rules for cutting buttons, proves by search that each cloth in the data file can be
 * emptied, and plays the game with the cuts found. The search and the game tests share `Cloth`:
 * the fixture reads the visible buttons into one, `solve()` returns lines of cells, and `draw()`
 * turns each line into a finger's stroke. A cloth must be read before the first stroke, since the
 * cuts are planned for that layout and have to be drawn in their order.
 */
#include "app/activity/observation/buttoncuts/Cloth.h"
#include "stage/data/TextFile.h"
#include "tests/support/Lines.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <optional>
#include <set>

using namespace stage;
using buttoncuts::Cloth;

namespace
{

Cloth clothOf(const std::string& level)
{
    return Cloth({Json::parse(level).value(), "a cloth"});
}

using Line = std::vector<Cell>;

// All lines that can be cut, the longest first.
std::vector<Line> linesOf(const Cloth& cloth)
{
    std::vector<Line> lines;
    // Takes each pair of cells once, with the later cell as the first button. Lines of a single
    // button are left out, as they can't be cut.
    for (int from = 0; from < cloth.size().size(); ++from)
        for (int to = 0; to < from; ++to)
            if (const Cell first = cloth.size().cellOf(from); cloth[first] != Cloth::BARE)
                if (auto line = cloth.buttonsBetween(first, cloth.size().cellOf(to)); line.size() > 1)
                    lines.push_back(std::move(line));
    // The stable sort keeps lines of equal length in the order of their cells, so the search takes
    // the same path in each run.
    std::ranges::stable_sort(lines, std::greater(), &Line::size);
    return lines;
}

// Finds cuts that remove all buttons, if there are any. Skips the `triedLayouts`, and adds to them.
std::optional<std::vector<Line>> solve(const Cloth& cloth, std::set<std::string>& triedLayouts)
{
    // Nothing is left to cut, which is a solution with no cuts and not a failure.
    if (cloth.isBare())
        return std::vector<Line>();
    // Writes the layout as one letter per cell, to serve as the key in `triedLayouts`. A bare
    // place gives a character below 'a', so it isn't taken for a colour.
    std::string colors;
    for (int i = 0; i < cloth.size().size(); ++i)
        colors += static_cast<char>('a' + cloth[cloth.size().cellOf(i)]);
    // A cut needs two buttons of one colour, so a colour with a single button left can never be
    // removed. Giving up here saves the search below it.
    const bool hasUniqueColor = std::ranges::any_of(
        colors, [&](char color) { return color >= 'a' && std::ranges::count(colors, color) == 1; });
    // A layout that is met again has failed before, since a success would have ended the whole
    // search.
    if (hasUniqueColor || !triedLayouts.insert(colors).second)
        return {};
    for (const Line& line : linesOf(cloth))
    {
        // Cuts a copy, so that the next line is tried on the unchanged cloth.
        Cloth nextCloth = cloth;
        nextCloth.cut(line);
        if (auto cuts = solve(nextCloth, triedLayouts))
        {
            // The later cuts are known first; putting this one in front gives the order in which
            // to draw them.
            cuts->insert(cuts->begin(), line);
            return cuts;
        }
    }
    return {};
}
// The result is empty for a cloth without a solution, but also for one that is already bare.
std::vector<Line> solve(const Cloth& cloth)
{
    std::set<std::string> triedLayouts;
    return solve(cloth, triedLayouts).value_or(std::vector<Line>());
}

class ButtonCutsTest : public testing::Test
{
protected:
    Cloth readCloth()
    {
        Json tiles = Json::list();
        for (int i = 0; i < GRID.size(); ++i)
            tiles.push(colorAt(GRID.cellOf(i)));
        return Cloth({Json{{"cols", GRID.cols}, {"rows", GRID.rows}, {"tiles", tiles}}, "a cloth"});
    }
    int colorAt(Cell cell)
    {
        // The button's parent carries the position in the grid, so the place is taken from there.
        // A cell where none of the six colours is found counts as bare.
        for (int color = 0; color < 6; ++color)
            for (const Node* const button : game.player.findAll("button_" + std::to_string(color)))
                if (GRID.cellAt(button->parent()->position()) == cell)
                    return color;
        return Cloth::BARE;
    }
    void draw(const Line& cells)
    {
        drawLine(game.player, *game.player.find("tex_jeans")->parent(), GRID, cells);
    }

    static constexpr Grid GRID = {{5, 5}, 128};
    PlayedGame game{59};
};

} // namespace

TEST(ButtonCuts, HoldsOneColorAlongALine)
{
    const Cloth cloth = clothOf(R"({"cols": 4, "rows": 4, "tiles": [1, -1,  1,  1,
                                                                    1,  1,  2,  3,
                                                                    2,  1,  1, -1,
                                                                    1, -1,  2,  1]})");
    // In each case {0, 0} is the first button. For {0, 3} the column reads 1, 1, 2, 1: the 2
    // breaks the line, and then not even the 1 at {0, 1} is held.
    const struct
    {
        Cell finger;
        Line heldButtons;
    } cases[] = {
        {{3, 0}, {{0, 0}, {2, 0}, {3, 0}}},         // over a bare place
        {{1, 0}, {{0, 0}}},                         // on a bare place
        {{0, 3}, {{0, 0}}},                         // another colour lies between
        {{3, 3}, {{0, 0}, {1, 1}, {2, 2}, {3, 3}}}, // diagonally
        {{1, 2}, {{0, 0}}},                         // not in one line with the first button
        {{2, 1}, {{0, 0}}},                         // of another colour
    };
    for (const auto& [finger, heldButtons] : cases)
        EXPECT_EQ(cloth.buttonsBetween({0, 0}, finger), heldButtons) << finger.col << ", " << finger.row;
}

TEST(ButtonCuts, HasASolutionForEveryCloth)
{
    const auto document =
        Xml::parse(readTextFile("assets/observation/buttoncuts/buttoncuts_data.xml").value());
    int clothCount = 0;
    for (const Xml& group : document->children("levels"))
        for (const Xml& level : group.children("level"))
        {
            EXPECT_FALSE(solve(clothOf(level.text())).empty()) << level.text();
            ++clothCount;
        }
    // Without the count, the test would also pass if no level were found in the file.
    EXPECT_EQ(clothCount, 26);
}

TEST_F(ButtonCutsTest, RewardsEachBareClothAndItsSecondsLeft)
{
    int expectedScore = 0;
    for (int level = 1; level <= 4; ++level)
    {
        // A full clock shows that the new level has begun; only then are its buttons read.
        game.player.waitFor([&] { return game["level"] == level && game["time"] == 60; });
        for (const auto& line : solve(readCloth()))
        {
            EXPECT_EQ(game["score"], expectedScore);
            draw(line);
        }
        expectedScore += 50;
        EXPECT_EQ(game["score"], expectedScore);
        // The 50 points come at once and the seconds later, so the clock is read in between. With
        // 45 seconds left, a first level gives 50 + 45 = 95.
        expectedScore += game["time"].integer();
        game.player.wait(1.1);
        EXPECT_EQ(game["score"], expectedScore);
    }
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
}

TEST_F(ButtonCutsTest, CutsOnlyTheLineOnWhichAQuickFingerEnds)
{
    // Down the column, then straight to the right neighbour of the first button.
    draw({{1, 1}, {1, 4}, {2, 1}});
    EXPECT_EQ(colorAt({1, 4}), 2); // nothing is cut
    // Row 5 lies below the last row of the grid, 4. A finger that ends there still cuts the line
    // down to {1, 4}.
    draw({{1, 1}, {1, 4}, {1, 5}});
    game.player.wait(1);
    EXPECT_EQ(colorAt({1, 4}), Cloth::BARE);
    EXPECT_EQ(colorAt({1, 2}), Cloth::BARE);
}

TEST_F(ButtonCutsTest, CutsWhatLiesUnderAFallingButton)
{
    draw({{1, 1}, {1, 4}});
    draw({{3, 0}, {0, 3}}); // also cuts {2, 1}
    draw({{1, 0}, {3, 2}});
    game.player.wait(0.4);
    Line stroke(6, {2, 2}); // the finger rests there while a button falls past
    stroke.push_back({4, 2});
    draw(stroke);
    // These are the 50 points for a bare cloth, so the last stroke has cut the remaining buttons.
    EXPECT_EQ(game["score"], 50);
}

TEST_F(ButtonCutsTest, TakesPointsForARedealAndEndsWithTheClock)
{
    for (const auto& line : solve(readCloth()))
        draw(line);
    // Lets ten seconds pass, so that the return to 60 after the redeal can be seen.
    game.player.waitFor([&] { return game["level"] == 2 && game["time"] == 50; });
    const int score = game["score"].integer();
    game.player.tap("icon_replay");
    game.player.wait(0.5);
    EXPECT_EQ(game["score"], score - 10);
    EXPECT_EQ(game["time"], 60);
    EXPECT_EQ(game["level"], 2);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }, 70));
    EXPECT_EQ(game["score"], score - 10);
}
