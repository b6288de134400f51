#pragma once

namespace menu
{

// Where the home menu's parts stand, from top to bottom, on a screen of a given height. Whatever height is
// left over goes into three margins: under the title band, above the lower edge, and between a short tab and
// the panel below it.
struct HomeLayout
{
    static constexpr int HEADER_HEIGHT = 60; // of a tab

    explicit HomeLayout(float screenHeight);

    int titleHeight;
    int margin;
    int tabY;
    int sheetHeight; // of a tab that fills the screen
    // The daily challenge is shorter, with a panel below it.
    int dailyHeight;
    int panelHeight;
    int panelY() const { return tabY + HEADER_HEIGHT + dailyHeight + margin; }
};

} // namespace menu
