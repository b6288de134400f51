#include "app/view/allgames/AllGames.h"

#include "app/AppState.h"
#include "app/view/allgames/AllGamesContainer.h"

AllGames::AllGames(int place, float sheetHeight)
    : HomeTab({.caption = "All Games",
               .icon = "icon_allgames",
               .color = 0x51800B,
               .lineColor = 0xC3D82D,
               .screenView = "Menu_AllGames"},
              place, sheetHeight)
{
    content().add<AllGamesContainer>(AppState::get().policy, WIDTH, sheetHeight);
}
