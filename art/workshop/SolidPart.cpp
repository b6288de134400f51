/*
 * Finds the largest rectangle of fully opaque pixels. Each row is taken as the foot of a histogram
 * of opaque columns, whose largest rectangle a stack of rising columns yields in one pass.
 */
#include "SolidPart.h"

Area solidPart(const Image& image)
{
    Area largestArea;
    // The additional last column stays 0 and so closes all open rectangles.
    std::vector<int> opaqueHeights(image.width + 1); // by column: the opaque pixels from this row upwards
    std::vector<int> risingColumns;                  // columns, each with a larger height than the one before
    for (int y = 0; y < image.height; ++y)
    {
        for (int x = 0; x < image.width; ++x)
            opaqueHeights[x] = image.at(x, y)[3] == 255 ? opaqueHeights[x] + 1 : 0;
        for (int x = 0; x <= image.width; ++x)
        {
            while (!risingColumns.empty() && opaqueHeights[risingColumns.back()] >= opaqueHeights[x])
            {
                const int height = opaqueHeights[risingColumns.back()];
                risingColumns.pop_back();
                // Heights 2, 3, 1: column 2 closes 1 x 3, then 2 x 2 from column 0.
                const int left = risingColumns.empty() ? 0 : risingColumns.back() + 1;
                if ((x - left) * height > largestArea.width * largestArea.height)
                    largestArea = {left, y + 1 - height, x - left, height};
            }
            risingColumns.push_back(x);
        }
        risingColumns.clear();
    }
    return largestArea;
}
