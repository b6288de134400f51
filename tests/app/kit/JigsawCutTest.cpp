#include "app/kit/JigsawCut.h"

#include <gtest/gtest.h>

#include <map>

using namespace stage;

// Each point of a piece's outline is also a point of a neighbour's outline, or lies on the picture's edge.
TEST(JigsawCut, KnobsFit)
{
    Random random(3);
    for (const Grid grid : {Grid{{3, 2}, 320, 320}, Grid{{8, 6}, 90, 80}})
    {
        const JigsawCut cut(grid, random);
        std::map<std::pair<float, float>, int> outlineCounts;
        for (int i = 0; i < grid.size(); ++i)
            for (const Point point : cut.outlineOf(grid.cellOf(i)))
                ++outlineCounts[{point.x, point.y}];
        int sharedPointCount = 0;
        for (const auto& [point, count] : outlineCounts)
        {
            const auto [x, y] = point;
            const bool isAtEdge = x == 0 || y == 0 || x == grid.width() || y == grid.height();
            EXPECT_TRUE(count > 1 || isAtEdge) << x << ", " << y;
            EXPECT_TRUE((Rect{-1, -1, grid.width() + 2, grid.height() + 2}.contains({x, y})));
            sharedPointCount += count > 1;
        }
        EXPECT_GT(sharedPointCount, 15 * grid.size());
    }
}
