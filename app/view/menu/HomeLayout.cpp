#include "app/view/menu/HomeLayout.h"

namespace menu
{

namespace
{

constexpr int SHEET_HEIGHT = 510; // without the margin in its middle
constexpr int TALL_SHEET_HEIGHT = 630;
constexpr int TITLE_HEIGHT = 60;
constexpr int TALL_TITLE_HEIGHT = 120;
constexpr int TITLE_GAP = 5; // below the title of a low screen

} // namespace

HomeLayout::HomeLayout(float screenHeight)
{
    const int spare = static_cast<int>(screenHeight) - HEADER_HEIGHT - TALL_SHEET_HEIGHT;
    const bool isTall = spare >= TITLE_HEIGHT;
    titleHeight = spare > TALL_TITLE_HEIGHT ? TALL_TITLE_HEIGHT : TITLE_HEIGHT;

    const int titleSpace = isTall ? titleHeight : TITLE_HEIGHT + TITLE_GAP;
    const int content = HEADER_HEIGHT + (isTall ? TALL_SHEET_HEIGHT : SHEET_HEIGHT);
    margin = (static_cast<int>(screenHeight) - titleSpace - content) / 3;
    tabY = titleSpace + margin;
    sheetHeight = content - HEADER_HEIGHT + margin;
}

} // namespace menu
