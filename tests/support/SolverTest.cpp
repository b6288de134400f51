/*
 * Checks shortestSolution() with a puzzle whose shortest way can be counted by hand, and with one
 * that has no solution.
 */
#include "tests/support/Solver.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <string>

TEST(Solver, FindsTheShortestWayAndSaysWhenThereIsNone)
{
    // A puzzle: exchange neighbouring digits until all are in order.
    const auto statesAfter = [](const std::string& digits)
    {
        std::vector<std::string> states;
        for (std::size_t i = 1; i < digits.size(); ++i)
        {
            // "4213" leads to "2413", "4123" and "4231".
            states.push_back(digits);
            std::swap(states.back()[i - 1], states.back()[i]);
        }
        return states;
    };
    const auto isSorted = [](const std::string& digits) { return std::ranges::is_sorted(digits); };
    const auto way = shortestSolution<std::string>("4213", statesAfter, isSorted);
    // Four pairs are out of order (4-2, 4-1, 4-3, 2-1) and an exchange mends at most one, so four
    // moves follow the start.
    EXPECT_EQ(way.size(), 1 + 4);
    EXPECT_EQ(way.front(), "4213");
    EXPECT_EQ(way.back(), "1234");
    // The search ends because "321" has just six arrangements and none is visited twice.
    EXPECT_TRUE(shortestSolution<std::string>("321", statesAfter, [](const auto&) { return false; }).empty());
}
