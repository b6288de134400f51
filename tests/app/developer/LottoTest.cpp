#include "app/developer/Lotto.h"

#include "stage/Stage.h"
#include "stage/text/Text.h"

#include <algorithm>
#include <gtest/gtest.h>
#include <set>

TEST(Lotto, RanksByTheDistanceToTheNextExpectedDraw)
{
    // The history begins with its latest draw, draw 3. A number drawn once, in draw n, is expected again in
    // draw 2n: 9 in draw 2, 1 in draw 4 and 7 in draw 6. So 1 is due in the next draw.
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
    EXPECT_FALSE(ranking.starts_with("1 / 2 / 3")); // the order when no past draws are known

    const std::vector<int> pickedNumbers = Lotto::pick();
    const std::set<int> differentNumbers(pickedNumbers.begin(), pickedNumbers.end());
    EXPECT_EQ(differentNumbers.size(), 6u);
    EXPECT_TRUE(*differentNumbers.begin() >= 1 && *differentNumbers.rbegin() <= 45);
}
