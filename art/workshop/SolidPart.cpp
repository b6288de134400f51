#include "SolidPart.h"

Area solidPart(const Image& image)
{
    Area largest;
    std::vector<int> heights(image.width + 1); // how many pixels are opaque from this row up, by column
    std::vector<int> rising;                   // columns with increasing heights
    for (int y = 0; y < image.height; ++y)
    {
        for (int x = 0; x < image.width; ++x)
            heights[x] = image.at(x, y)[3] == 255 ? heights[x] + 1 : 0;
        for (int x = 0; x <= image.width; ++x)
        {
            while (!rising.empty() && heights[rising.back()] >= heights[x])
            {
                const int height = heights[rising.back()];
                rising.pop_back();
                const int left = rising.empty() ? 0 : rising.back() + 1;
                if ((x - left) * height > largest.width * largest.height)
                    largest = {left, y + 1 - height, x - left, height};
            }
            rising.push_back(x);
        }
        rising.clear();
    }
    return largest;
}
