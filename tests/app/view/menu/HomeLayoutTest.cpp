/*
 * Checks with a table how the home screen divides its height, and that title, tabs and sheet never
 * exceed it.
 */
#include "app/view/menu/HomeLayout.h"

#include <gtest/gtest.h>

TEST(HomeLayoutTest, SharesOutTheSpareHeight)
{
    struct Case
    {
        float screenHeight;
        int titleHeight, margin, tabY;
    };
    // Above 810 the title doubles to 120, and the margin begins again at 0. From there it is a
    // third of the height beyond 810, rounded down: 854 gives 44 / 3 = 14, and the tabs start at
    // 120 + 14 = 134.
    const Case cases[] = {{720, 60, 28, 93},  {723, 60, 29, 94},   {800, 60, 16, 76},  {810, 60, 20, 80},
                          {811, 120, 0, 120}, {854, 120, 14, 134}, {960, 120, 50, 170}};
    for (const Case& expected : cases)
    {
        SCOPED_TRACE(expected.screenHeight);
        const menu::HomeLayout layout(expected.screenHeight);
        EXPECT_EQ(layout.titleHeight, expected.titleHeight);
        EXPECT_EQ(layout.margin, expected.margin);
        EXPECT_EQ(layout.tabY, expected.tabY);
        EXPECT_LE(layout.tabY + menu::HomeLayout::HEADER_HEIGHT + layout.sheetHeight, expected.screenHeight);
    }
}
