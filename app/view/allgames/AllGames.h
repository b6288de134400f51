#pragma once

#include "app/view/menu/HomeTab.h"

// The home tab from which every game can be played, and its best players be seen.
class AllGames : public HomeTab
{
public:
    AllGames(int place, float sheetHeight);
};
