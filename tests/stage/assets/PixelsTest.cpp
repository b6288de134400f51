/*
 * Checks that Pixels fills and copies exactly the right pixels and comes back unchanged from a
 * Texture. The first two tests run through tables of cases and compare the outcome as text made by
 * toText().
 */
#include "stage/assets/Pixels.h"
#include "stage/assets/Texture.h"

#include <gtest/gtest.h>

using namespace stage;

namespace
{

// The pixels as rows of text, with '#' where something is painted.
std::string toText(const Pixels& pixels)
{
    std::string rows;
    for (int y = 0; y < pixels.height(); ++y, rows += "|")
        for (int x = 0; x < pixels.width(); ++x)
            rows += pixels.get(x, y) ? '#' : '.';
    return rows;
}

} // namespace

TEST(PixelsTest, fillsPolygonsExactly)
{
    // A pixel is filled if its centre lies inside. The fourth and fifth cases split a 4 x 4 square
    // along its diagonal, which runs through four pixel centres; those go to the fifth case alone,
    // so the two fill 6 + 10 = 16 pixels.
    const struct
    {
        std::vector<Point> points;
        const char* expected;
    } cases[] = {
        {{{1, 1}, {4, 1}, {4, 3}, {1, 3}}, ".....|.###.|.###.|.....|"},
        {{{-9, -9}, {99, -9}, {99, 99}, {-9, 99}}, "#####|#####|#####|#####|"},
        {{{0, 0}, {5, 0}, {5, 4}, {4, 4}, {4, 1}, {1, 1}, {1, 4}, {0, 4}},
         "#####|#...#|#...#|#...#|"}, // concave
        {{{0, 0}, {4, 4}, {0, 4}}, ".....|#....|##...|###..|"},
        {{{0, 0}, {4, 0}, {4, 4}},
         "####.|.###.|..##.|...#.|"}, // shares an edge with the previous polygon, but no pixel
        {{{1, 1}, {3, 3}}, ".....|.....|.....|.....|"},
        {{}, ".....|.....|.....|.....|"},
    };
    for (const auto& [points, expected] : cases)
    {
        Pixels pixels(5, 4);
        pixels.fillPolygon(points, 0xFF000000);
        EXPECT_EQ(toText(pixels), expected);
    }
}

TEST(PixelsTest, copiesOnlyWhatLiesInBothPictures)
{
    // With the target (-2, -1), only two pixels of the source's last column, from rows 1 and 2,
    // land in the picture.
    const Pixels source(3, 3, 0xFF123456);
    const struct
    {
        int fromX, fromY, width, height, toX, toY;
        const char* expected;
    } cases[] = {
        {0, 0, 3, 3, 1, 1, "....|.###|.###|"},   {1, 1, 9, 9, 0, 0, "##..|##..|....|"},
        {0, 0, 3, 3, -2, -1, "#...|#...|....|"}, {-1, -1, 3, 3, 0, 0, "....|.##.|.##.|"},
        {0, 0, 3, 3, 4, 0, "....|....|....|"},
    };
    for (const auto& c : cases)
    {
        Pixels pixels(4, 3);
        pixels.copy(source, c.fromX, c.fromY, c.width, c.height, c.toX, c.toY);
        EXPECT_EQ(toText(pixels), c.expected);
    }
}

TEST(PixelsTest, becomesATextureAndBack)
{
    Pixels pixels(6, 4);
    pixels.set(5, 3, 0x40FF0000);
    const auto texture = Texture::fromPixels(pixels, 2);
    EXPECT_EQ(texture->size(), (Size{3, 2}));
    EXPECT_EQ(texture->pixels().data(), pixels.data());
    // The part starts at unit (2, 1), which is pixel (4, 2), so its pixel (1, 1) is the painted
    // (5, 3).
    EXPECT_EQ(texture->part({2, 1, 1, 1})->pixels().get(1, 1), 0x40FF0000u);
}
