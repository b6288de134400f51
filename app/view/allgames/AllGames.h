#pragma once

#include "app/view/menu/HomeTab.h"

class BaseGameOver;

namespace allgames
{

// The home tab from which players start any game or open its leaderboard.
class AllGames : public menu::HomeTab
{
public:
    AllGames(int tabIndex, float sheetHeight);
    ~AllGames() override;

private:
    void showLeaderBoard(const std::string& gameNumber);
    void closeLeaderBoard();

    stage::Ref<stage::Node> _cover; // takes all touches while the leaderboard is open
    stage::Ref<BaseGameOver> _leaderBoard;
};

} // namespace allgames
