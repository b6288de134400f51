#include "app/developer/Lotto.h"

#include "stage/Stage.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <set>

TEST(Lotto, RanksByTheDistanceToTheNextExpectedDraw)
{
    // The latest draw comes first. A number that came once, in draw n, is expected again in draw 2n: 9 in
    // draw 2, 1 in draw 4 and 7 in draw 6. The next draw is the fourth.
    const auto numbers = Lotto::rank("7\n1\n9,0,46\n\n");
    EXPECT_EQ(numbers.size(), 45u);
    EXPECT_EQ(std::vector(numbers.begin(), numbers.begin() + 4), (std::vector{1, 7, 9, 2}));
}

TEST(Lotto, ShowsAllNumbersAndPicksSix)
{
    stage::Stage stage({.assets = "assets"});
    const auto view = stage.root().add<Lotto>();
    std::string ranking;
    for (const auto& child : view->children())
        ranking += child->text();
    EXPECT_EQ(std::ranges::count(ranking, '\n'), 8);
    EXPECT_EQ(std::ranges::count(ranking, '/'), 7 * 5 + 2);
    EXPECT_FALSE(ranking.starts_with("1 / 2 / 3")); // that is the order without a history

    const std::vector<int> picked = Lotto::pick();
    const std::set<int> different(picked.begin(), picked.end());
    EXPECT_EQ(different.size(), 6u);
    EXPECT_TRUE(*different.begin() >= 1 && *different.rbegin() <= 45);
}
