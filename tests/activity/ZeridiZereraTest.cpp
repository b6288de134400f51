/*
 * Checks a game in which three numbers on boxes are joined by two operators to reach a target.
 * `solve` finds an answer by trying numbers and operators on a `Cargo`, and serves both the test
 * of the problem generator and the played tests. The fixture reads a `Problem` from the screen,
 * then carries out the solution with taps. Reading needs all three boxes in place, so each train
 * has to be waited for before its problem is read.
 */
#include "app/activity/thinking/zeridizerera/Problems.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace zeridizerera;

namespace
{

// The numbers in their right order, and the operations for the two links. `firstOperation` goes on
// `firstLink`, and `lastOperation` on the other link.
struct Solution
{
    Cargo::Numbers numbers;
    int firstLink;
    Operation firstOperation, lastOperation;
};

// Tries the orders of the numbers, both orders of the links and the pairs of operations, and
// returns the first combination that hits the target, or nothing if there is none.
std::optional<Solution> solve(const Problem& problem)
{
    Cargo::Numbers numbers = problem.numbers;
    // `next_permutation` only moves on to later orders, so the search has to start with the
    // smallest. Equal numbers don't repeat an order: 1, 1, 2 has just three.
    std::ranges::sort(numbers);
    do
        for (const int firstLink : {0, 1})
            for (const Operation firstOperation : OPERATIONS)
                for (const Operation lastOperation : OPERATIONS)
                {
                    // `useLink` changes the cargo, so each try needs a new one. An operation that
                    // can't be carried out, such as 2 / 3, ends the try before the answer is asked
                    // for.
                    Cargo cargo(numbers);
                    if (cargo.useLink(firstLink, firstOperation)
                        && cargo.useLink(1 - firstLink, lastOperation) && cargo.answer() == problem.target)
                        return Solution{numbers, firstLink, firstOperation, lastOperation};
                }
    while (std::ranges::next_permutation(numbers).found);
    return {};
}

} // namespace

TEST(ZeridiZerera, SetsProblemsThatCanBeSolved)
{
    Random random;
    Problems problems(random);
    for (int i = 0; i < 2000; ++i)
    {
        const Problem problem = problems.next();
        EXPECT_TRUE(solve(problem)) << problem.numbers[0] << " " << problem.numbers[1] << " "
                                    << problem.numbers[2] << " -> " << problem.target;
        EXPECT_GE(std::ranges::min(problem.numbers), 1);
        EXPECT_GE(problem.target, -10);
        EXPECT_LE(problem.target, 1000);
    }
}

TEST(ZeridiZerera, CalculatesInTheOrderInWhichOperatorsAreSet)
{
    // The refused division must leave the cargo unchanged, as the test goes on with the same
    // numbers: (1 + 2) * 3 = 9. The second cargo multiplies first and gets 1 + 2 * 3 = 7.
    Cargo cargo({1, 2, 3});
    EXPECT_FALSE(cargo.useLink(1, Operation::DIVIDE)); // 2 / 3 is no whole number
    cargo.useLink(0, Operation::ADD);
    // The sum isn't kept in the left box but in the right one, so the exchange below swaps it with
    // the third number.
    EXPECT_EQ(cargo.number(0), std::nullopt);
    cargo.exchange(1, 2); // both numbers are 3
    EXPECT_EQ(cargo.answer(), std::nullopt);
    cargo.useLink(1, Operation::MULTIPLY);
    EXPECT_EQ(cargo.answer(), 9);

    Cargo other({1, 2, 3});
    other.useLink(1, Operation::MULTIPLY);
    other.useLink(0, Operation::ADD);
    EXPECT_EQ(other.answer(), 7);

    // Dividing by zero gives no result, whereas zero divided by a number and a negative difference
    // are valid.
    EXPECT_EQ(calculate(6, Operation::DIVIDE, 0), std::nullopt);
    EXPECT_EQ(calculate(0, Operation::DIVIDE, 5), 0);
    EXPECT_EQ(calculate(3, Operation::SUBTRACT, 7), -4);
}

namespace
{

class ZeridiZereraTest : public testing::Test
{
protected:
    ZeridiZereraTest() { waitForTrain(); }

    // Also stops waiting when the game has left the "play" scene, since no boxes will come then.
    void waitForTrain()
    {
        game.player.waitFor([&] { return !game.isAt("play") || boxPlaces().size() == 3; });
        game.player.wait(1.5);
    }
    // The middles of all pictures called `picture`, from left to right.
    std::vector<Point> placesOf(const char* picture)
    {
        std::vector<Point> places;
        for (const Node* const piece : game.player.findAll(picture))
            places.push_back(game.player.visiblePart(*piece).center());
        // The other methods use positions in this list as the numbers of boxes and links, so it
        // must go from left to right.
        std::ranges::sort(places, {}, &Point::x);
        return places;
    }
    std::vector<Point> boxPlaces() { return placesOf("cargo_box"); }

    // Finds the numbers by their place, as texts carry no link to their boxes. Three boxes must be
    // on the screen. A box without a text near it would keep the 0 from the initialization.
    Problem readProblem()
    {
        Problem problem{};
        const auto places = boxPlaces();
        for (const auto& [text, box] : game.player.texts())
        {
            // `stoi` stops at the space, so "12 only" gives 12.
            if (text.ends_with(" only"))
                problem.target = std::stoi(text);
            for (int i = 0; i < 3; ++i)
                if (std::abs(box.center().x - places[i].x) < 20
                    && std::abs(box.center().y - places[i].y) < 20)
                    problem.numbers[i] = std::stoi(text);
        }
        return problem;
    }
    void putOperator(Operation operation, int linkIndex)
    {
        // Indexed by the value of the operation, so the order must be that of `Operation`.
        constexpr const char* TOOLS[] = {"operand_add", "operand_minus", "operand_multiply",
                                         "operand_divide"};
        game.player.tap(placesOf("link_hbar")[linkIndex]);
        game.player.tap(TOOLS[static_cast<int>(operation)]);
        game.player.wait(0.1);
    }
    // Takes box positions counted from the left. The wait lets the exchange finish before places
    // are read again.
    void exchange(int box, int other)
    {
        const auto places = placesOf("cargo_box");
        game.player.tap(places[box]);
        game.player.tap(places[other]);
        game.player.wait(0.4);
    }
    // Brings the boxes into the order of the solution, then sets the operators in the order in
    // which they have to be calculated.
    void solveProblem()
    {
        const Problem problem = readProblem();
        const auto solution = solve(problem);
        ASSERT_TRUE(solution);
        Cargo::Numbers numbers = problem.numbers;
        // Puts the right number into one box after the other, taking it from further right. From
        // 3, 1, 2 to 1, 2, 3, it exchanges boxes 0 and 1, which gives 1, 3, 2, and then boxes 1
        // and 2. The inner loop stops as soon as box `i` is right, so equal numbers aren't
        // exchanged needlessly.
        for (int i = 0; i < Cargo::BOX_COUNT; ++i)
            for (int k = i + 1; k < Cargo::BOX_COUNT && numbers[i] != solution->numbers[i]; ++k)
                if (numbers[k] == solution->numbers[i])
                {
                    exchange(i, k);
                    std::swap(numbers[i], numbers[k]);
                }
        putOperator(solution->firstOperation, solution->firstLink);
        putOperator(solution->lastOperation, 1 - solution->firstLink);
        game.player.wait(1.1);
    }
    // Waits a while first, so that `waitForTrain` doesn't look while the old train may still be
    // there.
    void waitForNextTrain()
    {
        game.player.wait(1.2);
        waitForTrain();
    }

    PlayedGame game{8};
};

} // namespace

TEST_F(ZeridiZereraTest, PaysForTenTrainsAndTheSecondsLeft)
{
    for (int level = 1; level < 10; ++level)
    {
        EXPECT_EQ(game["level"], level);
        solveProblem();
        EXPECT_EQ(game["score"], 50 * level);
        waitForNextTrain();
    }
    // The tenth train is solved outside the loop because no other train follows it.
    solveProblem();
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 50);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    EXPECT_EQ(game["score"], 500 + secondsLeft);
}

TEST_F(ZeridiZereraTest, TakesPointsForWrongAnswersAndFractions)
{
    // The test divides two different numbers, and needs a sum and a product that can't both be the target.
    const auto isSuitable = [](const Cargo::Numbers& numbers)
    {
        const auto [a, b, c] = numbers;
        // For 1, 2, 3 the sum and the product are both 6, so neither would be a wrong answer if
        // the target were 6. As the numbers are at least 1 and `a` and `b` differ, the smaller
        // divided by the larger is never whole.
        return a != b && a + b + c != a * b * c;
    };
    int score = 0;
    Problem problem;
    // Solves at least one problem first, so there are points to lose.
    do
    {
        solveProblem();
        score += 50;
        waitForNextTrain();
        problem = readProblem();
    } while (!isSuitable(problem.numbers));
    if (problem.numbers[0] > problem.numbers[1])
        exchange(0, 1);
    putOperator(Operation::DIVIDE, 0); // divides the smaller number by the larger
    game.player.wait(0.6);
    EXPECT_EQ(game["score"], score - 5);

    const auto [a, b, c] = problem.numbers;
    // If the sum is the target, the product can't be, and otherwise the sum is wrong itself. The
    // exchange above makes no difference to either.
    const Operation wrongOperator = a + b + c == problem.target ? Operation::MULTIPLY : Operation::ADD;
    putOperator(wrongOperator, 0);
    putOperator(wrongOperator, 1);
    game.player.wait(1.1);
    // Five points for the fraction and five for the wrong answer.
    EXPECT_EQ(game["score"], score - 10);
    EXPECT_EQ(readProblem().numbers, problem.numbers); // the numbers are back as they were dealt
    solveProblem();
    EXPECT_EQ(game["score"], score - 10 + 50);
}

TEST_F(ZeridiZereraTest, UsesAToolOnceWhenItIsTappedTwice)
{
    putOperator(Operation::ADD, 0);
    // A second tap on the tool must not keep it ready for the next link that is tapped.
    game.player.tap("operand_add");
    game.player.tap(placesOf("link_hbar")[1]);
    EXPECT_EQ(game.player.findAll("link_joint").size(), 1); // the other link is still free
}

TEST_F(ZeridiZereraTest, CountsAnAnswerGivenInTheLastSecond)
{
    ASSERT_TRUE(game.player.waitFor([&] { return game["time"] == 1; }, 160));
    // About half a second is left now. The waits in `solveProblem` take at least 1.3 seconds, so
    // the clock reaches 0 before the score is read.
    game.player.wait(0.5);
    solveProblem();
    EXPECT_EQ(game["time"], 0);
    EXPECT_EQ(game["score"], 50);
}
