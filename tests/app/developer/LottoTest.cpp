#include "app/developer/Lotto.h"

#include <gtest/gtest.h>

TEST(Lotto, RanksByTheDistanceToTheNextExpectedDraw)
{
    // The next draw is the fourth. Drawn in the second, 1 is due then; 9 was due
    // in the second, 7 will be in the sixth.
    const auto numbers = Lotto::rank("7\n1\n9,0,46\n\n");
    EXPECT_EQ(numbers.size(), 45u);
    EXPECT_EQ(std::vector(numbers.begin(), numbers.begin() + 4), (std::vector{1, 7, 9, 2}));
}
