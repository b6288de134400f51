/*
 * Divides the screen's height between title, tabs and panel, choosing the tall sizes when at least
 * 60 would remain for the title, that is from a height of 750.
 */
#include "app/view/menu/HomeLayout.h"

namespace menu
{

namespace
{

constexpr int DAILY_HEIGHT = 360, PANEL_HEIGHT = 150;
constexpr int TALL_DAILY_HEIGHT = 420, TALL_PANEL_HEIGHT = 210;
constexpr int TITLE_HEIGHT = 60;
constexpr int TALL_TITLE_HEIGHT = 120;
constexpr int TITLE_GAP = 5; // below the title, on a low screen

} // namespace

HomeLayout::HomeLayout(float screenHeight)
{
    const int spareHeight =
        static_cast<int>(screenHeight) - HEADER_HEIGHT - TALL_DAILY_HEIGHT - TALL_PANEL_HEIGHT;
    const bool isTall = spareHeight >= TITLE_HEIGHT;
    titleHeight = spareHeight > TALL_TITLE_HEIGHT ? TALL_TITLE_HEIGHT : TITLE_HEIGHT;

    const int titleSpace = isTall ? titleHeight : TITLE_HEIGHT + TITLE_GAP;
    dailyHeight = isTall ? TALL_DAILY_HEIGHT : DAILY_HEIGHT;
    panelHeight = isTall ? TALL_PANEL_HEIGHT : PANEL_HEIGHT;
    const int contentHeight = HEADER_HEIGHT + dailyHeight + panelHeight;
    // For a height of 720: (720 - 65 - 570) / 3 = 28, tabY = 93 and sheetHeight = 538, so a full
    // tab ends at 691, exactly where the panel does.
    margin = (static_cast<int>(screenHeight) - titleSpace - contentHeight) / 3;
    tabY = titleSpace + margin;
    sheetHeight = contentHeight - HEADER_HEIGHT + margin;
}

} // namespace menu
