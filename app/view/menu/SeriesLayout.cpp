#include "app/view/menu/SeriesLayout.h"

#include "app/view/menu/HomeLayout.h"

#include <cmath>

namespace menu
{

SeriesLayout::SeriesLayout(float screenHeight)
{
    constexpr float LOW_SCREEN = 720, GAP = 24, FOOTER = 210, LOW_FOOTER = 150;
    const bool isTall = screenHeight > LOW_SCREEN;
    sheetHeight = isTall ? 420 : 360;
    gamesMargin = isTall ? 54 : 24;
    const float spare = screenHeight - HomeLayout::HEADER_HEIGHT - sheetHeight;
    footerHeight = spare > FOOTER + GAP ? FOOTER : LOW_FOOTER;
    margin = std::floor((spare - footerHeight - GAP) / 2);
}

float SeriesLayout::sheetY() const
{
    return margin + HomeLayout::HEADER_HEIGHT;
}

} // namespace menu
