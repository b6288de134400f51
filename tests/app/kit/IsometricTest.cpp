#include "app/kit/Isometric.h"

#include <gtest/gtest.h>

TEST(Isometric, MapsTheGroundToTheScreenAndBack)
{
    const Isometric view;
    struct Case
    {
        double x, y, z;
        float screenX, screenY;
    };
    for (const Case& test : {Case{100, 0, 0, 70.7107f, 35.3553f},
                             {0, 0, -100, -70.7107f, 35.3553f},
                             {0, 100, 0, 0, 86.6025f},
                             {30, 0, -50, -14.1421f, 28.2843f}})
    {
        const stage::Point screen = view.mapToScreen(test.x, test.y, test.z);
        EXPECT_NEAR(screen.x, test.screenX, 1e-3);
        EXPECT_NEAR(screen.y, test.screenY, 1e-3);
        if (test.y != 0)
            continue;
        const Isometric::Ground ground = view.mapToGround(screen.x, screen.y);
        EXPECT_NEAR(ground.x, test.x, 1e-3);
        EXPECT_NEAR(ground.z, test.z, 1e-3);
    }
    EXPECT_NEAR(view.cellSize(128), 90.5097, 1e-3);
    EXPECT_NEAR(view.cellSize(156), 110.3087, 1e-3);
}

TEST(Isometric, DrawsWhatStandsBehindFirst)
{
    const std::vector<Footprint> pieces = {{2, 2}, {0, 0}, {1, 0, 3, 1}, {5, 0}, {1, 1}};
    std::vector<int> cols;
    for (const Footprint& piece : sortedByDepth(pieces, std::identity()))
        cols.push_back(piece.col * 10 + piece.row);
    EXPECT_EQ(cols, (std::vector{0, 10, 11, 22, 50}));
}
