/*
 * Packs a large mix of boxes and checks that each lies within its page and over no other, and that
 * a picture can have a page to itself. `Packer::pack` writes the places into the boxes it is given
 * and returns the pages.
 */
#include "art/workshop/Packer.h"

#include <gtest/gtest.h>

namespace
{
bool areApart(const Packer::Box& a, const Packer::Box& b)
{
    // Boxes may touch: one at x = 0 with a width of 10 is apart from one at x = 10.
    return a.page != b.page || a.x + a.width <= b.x || b.x + b.width <= a.x || a.y + a.height <= b.y
        || b.y + b.height <= a.y;
}
} // namespace

TEST(Packer, givesEveryPictureAPlaceOfItsOwn)
{
    std::vector<Packer::Box> boxes;
    for (int i = 0; i < 400; ++i)
        boxes.push_back({20 + i * 37 % 300, 20 + i * 53 % 260});
    boxes.push_back({1922, 1442}); // a background
    boxes.push_back({4000, 40});
    // Counted before packing, because `pack` appends a box for each page.
    size_t pictureCount = boxes.size();

    auto pages = Packer::pack(boxes, {5, 5});

    ASSERT_EQ(boxes.size(), pictureCount + pages.size()) << "each page has its white spot";
    for (size_t i = 0; i < boxes.size(); ++i)
    {
        const auto& box = boxes[i];
        const auto& page = pages.at(box.page);
        EXPECT_TRUE(box.x >= 0 && box.y >= 0 && box.x + box.width <= page.width
                    && box.y + box.height <= page.height);
        EXPECT_LE(std::max(page.width, page.height), Packer::MAX_PAGE_SIDE);
        for (size_t k = 0; k < i; ++k)
            EXPECT_TRUE(areApart(box, boxes[k])) << i << " lies over " << k;
    }
    // The white spots follow the pictures in the order of their pages.
    for (size_t page = 0; page < pages.size(); ++page)
        EXPECT_EQ(boxes[pictureCount + page].page, int(page));
}

TEST(Packer, leavesAPageToAPictureThatWantsIt)
{
    std::vector<Packer::Box> boxes{{50, 50}, {60, 60}, {70, 70}};
    boxes[1].mustBeAlone = true;

    Packer::pack(boxes, {5, 5});

    EXPECT_EQ(boxes[0].page, boxes[2].page);
    EXPECT_NE(boxes[1].page, boxes[0].page);
}
