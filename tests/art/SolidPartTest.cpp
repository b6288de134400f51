/*
 * Compares `solidPart` with a search through every rectangle of a small image, for images from
 * intact to full of holes. The fixed seed keeps the holes the same in each run.
 */
#include "art/workshop/SolidPart.h"

#include "stage/base/Random.h"

#include <gtest/gtest.h>

TEST(SolidPart, isTheLargestWithoutAHole)
{
    constexpr int WIDTH = 9, HEIGHT = 7;
    stage::Random random(3);
    // Holes may fall on the same pixel, so even 200 of them can leave some of the 63 pixels solid.
    for (const int holeCount : {0, 1, 3, 10, 40, 200})
    {
        Image image(WIDTH, HEIGHT);
        std::ranges::fill(image.pixels, 255);
        // An alpha of 254 already counts as a hole.
        for (int i = 0; i < holeCount; ++i)
            image.at(random.below(WIDTH), random.below(HEIGHT))[3] = 254;
        const auto isSolid = [&](const Area& area)
        {
            for (int y = area.y; y < area.y + area.height; ++y)
                for (int x = area.x; x < area.x + area.width; ++x)
                    if (image.at(x, y)[3] != 255)
                        return false;
            return true;
        };
        // Stays 0 if no solid pixel is left, and then an empty area is expected.
        int maxPixelCount = 0;
        for (int x = 0; x < WIDTH; ++x)
            for (int y = 0; y < HEIGHT; ++y)
                for (int width = 1; x + width <= WIDTH; ++width)
                    for (int height = 1; y + height <= HEIGHT; ++height)
                        if (isSolid({x, y, width, height}))
                            maxPixelCount = std::max(maxPixelCount, width * height);

        const Area solidArea = solidPart(image);
        EXPECT_TRUE(isSolid(solidArea)) << holeCount << " holes";
        EXPECT_EQ(solidArea.width * solidArea.height, maxPixelCount) << holeCount << " holes";
    }
}
