#pragma once

namespace menu
{

// Where things stand on a page that leads through a series of games: a sheet with the games, under a header
// like those at home, and a footer with words, with the same margin above and below.
struct SeriesLayout
{
    explicit SeriesLayout(float screenHeight);

    float sheetHeight;
    float gamesMargin; // from the sheet's upper edge
    float footerHeight;
    float margin;
    float sheetY() const;
};

} // namespace menu
