#pragma once

namespace menu
{

// Where things stand on a page that leads through a series of games: a sheet with the games, under a header
// like a home tab's, and a footer with words. The margins at the top and the bottom are equal.
struct SeriesLayout
{
    explicit SeriesLayout(float screenHeight);

    float sheetHeight;
    float gamesMargin; // between the sheet's upper edge and the games
    float footerHeight;
    float margin;
    float sheetY() const;
};

} // namespace menu
