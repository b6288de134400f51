#pragma once

#include <vector>

// Packs many rectangles onto few pages. It places the tallest first, and each as near to the top of the page
// as those placed before it allow.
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

    static constexpr int MAX_PAGE_SIDE = 4096;

    // Boxes of more pixels than this get a page of their own: on a shared page they would leave large gaps.
    static constexpr int MAX_SHARED_AREA = 1'000'000;

    // Places the boxes, and one `extraBox` on every page; these are appended to `boxes` in the pages' order.
    static std::vector<Page> pack(std::vector<Box>& boxes, Box extraBox);
};
