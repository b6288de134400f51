#pragma once

#include <vector>

// Finds a place for many rectangles on few pages. It keeps the skyline of what lies on a page and puts each
// rectangle, tallest first, where it lies highest.
class Packer
{
public:
    struct Box
    {
        int width, height;
        int page = 0, x = 0, y = 0;
        bool mustBeAlone = false; // on a page of its own
    };
    struct Page
    {
        int width, height;
    };

    static constexpr int MAX_SIDE = 4096;

    // Boxes of more pixels than this get a page of their own: on a shared page they would leave large gaps.
    static constexpr int MAX_SHARED_AREA = 1'000'000;

    // Places the boxes, and on every page one more of the size of `extra`, which is appended to `boxes`.
    static std::vector<Page> pack(std::vector<Box>& boxes, Box extra);
};
