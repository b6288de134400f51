/*
 * Derives a page's measures from the screen's height alone, choosing the sheet first, then the
 * footer, then the margins.
 */
#include "app/view/menu/SeriesLayout.h"

#include "app/view/menu/HomeLayout.h"

#include <cmath>

namespace menu
{

SeriesLayout::SeriesLayout(float screenHeight)
{
    constexpr float LOW_SCREEN_HEIGHT = 720, GAP = 24, FOOTER_HEIGHT = 210, LOW_FOOTER_HEIGHT = 150;
    const bool isTall = screenHeight > LOW_SCREEN_HEIGHT;
    sheetHeight = isTall ? 420 : 360;
    gamesMargin = isTall ? 54 : 24;
    const float spareHeight = screenHeight - HomeLayout::HEADER_HEIGHT - sheetHeight;
    // With 300 to spare the footer is 210 and the margin (300 - 210 - 24) / 2 = 33. With exactly
    // 234 the low footer is taken, and the margin is 30.
    footerHeight = spareHeight > FOOTER_HEIGHT + GAP ? FOOTER_HEIGHT : LOW_FOOTER_HEIGHT;
    margin = std::floor((spareHeight - footerHeight - GAP) / 2);
}

float SeriesLayout::sheetY() const
{
    return margin + HomeLayout::HEADER_HEIGHT;
}

} // namespace menu
