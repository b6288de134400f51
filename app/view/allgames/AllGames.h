#pragma once

#include "app/view/menu/HomeTab.h"

class BaseGameOver;

namespace allgames
{

// The home tab from which every game can be played, and its best players be seen.
class AllGames : public menu::HomeTab
{
public:
    AllGames(int place, float sheetHeight);
    ~AllGames() override;

private:
    void showLeaderBoard(const std::string& no);
    void closeLeaderBoard();

    stage::Ref<stage::Node> _cover; // takes all touches while the leaderboard comes, stays and goes
    stage::Ref<BaseGameOver> _leaderBoard;
};

} // namespace allgames
