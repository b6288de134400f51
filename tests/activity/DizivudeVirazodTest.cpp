/*
 * Checks puzzles in which seeds are planted in a row by written rules. answersTo finds the right
 * rows by trying each order and asking the problem's own judge. The tests use it to count answers
 * and to win games, while a table of fixed cases checks the judge against the rule texts. In a
 * game, the problem is first rebuilt from what the screen shows, then solved and planted by
 * dragging.
 */
#include "app/activity/reasoning/dizivudevirazod/Problem.h"
#include "tests/support/PlayedGame.h"

#include <gtest/gtest.h>

#include <algorithm>

using namespace stage;
using namespace dizivudevirazod;

namespace
{

// A seed's number is its index here, as in the constants of JudgesByTheWrittenRules, so the order
// matters.
const std::vector<std::string> SEED_NAMES = {"BERRY", "CARROT", "CORN",   "GRAPE",
                                             "ONION", "PEPPER", "POTATO", "TOMATO"};

std::vector<Row> answersTo(const Problem& problem)
{
    std::vector<int> seeds = problem.seedsToPlant();
    // next_permutation reaches each order before it reports the end only if it starts from the
    // sorted one.
    std::ranges::sort(seeds);
    std::vector<Row> answers;
    do
    {
        Row row = seeds;
        // The judge wants the full row, so a seed that already stands is put in at its post. Seeds
        // 0, 2, 3 with seed 1 at post 1 become 0, 1, 2, 3.
        if (const auto& plantedSeed = problem.plantedSeed())
            row.insert(row.begin() + plantedSeed->post, plantedSeed->seed);
        if (problem.judge(row).isCorrect)
            answers.push_back(row);
    } while (std::ranges::next_permutation(seeds).found);
    return answers;
}

} // namespace

TEST(DizivudeVirazod, HasAnAnswerToEveryProblem)
{
    Random random;
    for (int level = 1; level <= 8; ++level)
        for (int i = 0; i < 300; ++i)
        {
            const Problem problem(level, SEED_NAMES, random);
            const auto answerCount = answersTo(problem).size();
            EXPECT_EQ(problem.postCount(), level < 3 ? 3 : 4);
            // Level 5 must have a single answer and the levels after it exactly three; the earlier
            // ones need at least one.
            if (level == 5)
                EXPECT_EQ(answerCount, 1);
            else if (level > 5)
                EXPECT_EQ(answerCount, 3);
            else
                EXPECT_GE(answerCount, 1) << problem.ruleTexts().front();
        }
}

TEST(DizivudeVirazod, JudgesByTheWrittenRules)
{
    struct Case
    {
        int level;
        std::vector<std::string> rules;
        Row row;
        bool isCorrect;
        // Pairs of a seed and whether it is marked as right. Seeds without a mark are left out, as
        // when a broken first rule keeps the second one from being marked.
        std::vector<std::pair<int, bool>> marks;
    };
    constexpr int BERRY = 0, CARROT = 1, CORN = 2, GRAPE = 3;
    const std::vector<Case> cases = {
        {1,
         {"BERRY must be to the left of CORN."},
         {BERRY, CARROT, CORN},
         true,
         {{BERRY, true}, {CORN, true}}},
        {1, {"BERRY must be next to CORN."}, {BERRY, CARROT, CORN}, false, {{BERRY, false}, {CORN, false}}},
        {2,
         {"BERRY must be to the right of CORN.", "CARROT cannot be in position 2."},
         {CORN, CARROT, BERRY},
         false,
         {{BERRY, true}, {CORN, true}, {CARROT, false}}},
        {2,
         {"BERRY must be to the right of CORN.", "CARROT cannot be in position 2."},
         {BERRY, CORN, CARROT},
         false,
         {{BERRY, false}, {CORN, false}}},
        {4,
         {"If CARROT is to the left of BERRY, then CORN must be to the right of BERRY."},
         {CARROT, CORN, BERRY, GRAPE},
         false,
         {{BERRY, false}, {CORN, false}}},
        {5,
         {"If CARROT or BERRY is in position 3, then CORN must be in position 4.\n"
          "CARROT must be to the right of CORN."},
         {CORN, CARROT, GRAPE, BERRY},
         true,
         {{CORN, true}}},
        {7,
         {"If CARROT is to the left of BERRY, CARROT must be to the left of CORN.\n"
          "CORN must be to the right of GRAPE."},
         {BERRY, CARROT, GRAPE, CORN},
         true,
         {{BERRY, true}, {CORN, true}, {GRAPE, true}}},
    };
    Random random;
    for (const auto& [level, rules, row, isCorrect, marks] : cases)
    {
        Problem problem(level, SEED_NAMES, random);
        // Deals again until the wanted rules come up. The texts must match letter for letter, line
        // breaks included, or this loop doesn't end.
        while (problem.ruleTexts() != rules)
            problem = Problem(level, SEED_NAMES, random);
        const auto verdict = problem.judge(row);
        EXPECT_EQ(verdict.isCorrect, isCorrect) << rules.front();
        EXPECT_EQ(verdict.marks, marks) << rules.front();
    }
}

namespace
{

class DizivudeVirazodTest : public testing::Test
{
protected:
    void SetUp() override { game.player.wait(0.1); } // until seeds can be lifted

    // Deals problems until one matches the rules and the seeds on the screen.
    Problem findProblem()
    {
        const int level = game["level"].integer();
        Random random;
        // Random problems of the same level are dealt until one has only rule texts and seeds that
        // can be seen. The rows worked out from it then fit the problem in play.
        for (;;)
            if (const Problem problem(level, SEED_NAMES, random);
                std::ranges::all_of(problem.ruleTexts(),
                                    [&](const auto& text) { return game.player.sees(text); })
                && std::ranges::all_of(problem.seedsToPlant(),
                                       [&](int seed) { return game.player.sees(pictureName(seed)); }))
                return problem;
    }
    void plant(const Row& row)
    {
        for (std::size_t i = 0; i < row.size(); ++i)
        {
            const Point seedPlace = game.player.placeOf(pictureName(row[i]));
            // Seeds to the right of 800 are still on the shelf. Others already stand at a post and
            // are left alone, which lets plant complete a row that is partly filled.
            if (seedPlace.x > 800)
                game.player.drag(seedPlace, game.player.placeOf(std::to_string(i + 1)) - Point{0, 100}, 0.2);
            game.player.wait(0.3);
        }
    }
    static std::string pictureName(int seed)
    {
        std::string name = "item_" + SEED_NAMES[seed];
        // The letter is taken as unsigned because tolower is not defined for negative values.
        // BERRY becomes item_berry.
        std::ranges::transform(name, name.begin(), [](unsigned char letter) { return std::tolower(letter); });
        return name;
    }

    PlayedGame game{14};
};

} // namespace

TEST_F(DizivudeVirazodTest, TurnsLevelsAndSecondsLeftIntoPoints)
{
    int score = 0;
    for (int level = 1; level <= 8; ++level)
    {
        EXPECT_EQ(game["level"], level);
        plant(answersTo(findProblem()).front());
        game.player.tap("SUBMIT");
        score += 10 * level;
        EXPECT_EQ(game["score"], score);
        // The last level has no successor to wait for, and the seconds left are read right after
        // it.
        if (level < 8)
            game.player.wait(3.2);
    }
    const int secondsLeft = game["time"].integer();
    EXPECT_GT(secondsLeft, 100);
    EXPECT_TRUE(game.player.waitFor([&] { return game.isAt("game_over"); }));
    // The levels bring 10 times 1 + 2 + ... + 8, which is 360.
    EXPECT_EQ(game["score"], 360 + secondsLeft);
}

TEST_F(DizivudeVirazodTest, TakesARowOnlyWhenItIsFull)
{
    const Problem problem = findProblem();
    Row wrongRow = problem.seedsToPlant();
    // Steps on to an order that breaks a rule. next_permutation starts over after the last order,
    // so the search reaches all of them from any start.
    while (problem.judge(wrongRow).isCorrect)
        std::ranges::next_permutation(wrongRow);
    plant(wrongRow);
    const auto placeOfSeed = [&](int i) { return game.player.placeOf(pictureName(wrongRow[i])); };
    const Point left = placeOfSeed(0), middle = placeOfSeed(1);
    game.player.drag(left, middle, 0.2); // the seed in the middle goes back to the shelf
    game.player.wait(0.6);
    EXPECT_EQ(placeOfSeed(0), middle);
    EXPECT_GT(placeOfSeed(1).x, 800);
    // The first post is empty now, so submitting must neither judge the row nor mark anything.
    game.player.tap("SUBMIT");
    EXPECT_TRUE(game.player.sees(pictureName(wrongRow[0])));
    EXPECT_EQ(game["score"], 0);
    EXPECT_FALSE(game.player.sees("icon_wrong"));

    // Puts the first seed back, so that plant only has to fetch the one on the shelf.
    game.player.drag(middle, left, 0.2);
    plant(wrongRow);
    game.player.tap("SUBMIT");
    game.player.wait(0.3);
    EXPECT_TRUE(game.player.sees("icon_wrong"));
    EXPECT_EQ(game["score"], 0);
    game.player.wait(3);
    EXPECT_EQ(game["level"], 1);
    // The problem is looked up afresh, since the one on the screen may have changed with the new
    // trial.
    plant(answersTo(findProblem()).front());
    game.player.tap("SUBMIT");
    EXPECT_EQ(game["score"], 10);
}
