#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <string>

namespace allgames
{

// One game in the grid of all games, and under it a key to its leaderboard, which raises "launch_leaderboard"
// with the game's `no`, bubbling.
class GameTile : public stage::Node
{
public:
    static constexpr float HEIGHT = 274;

    GameTile(const stage::Xml& entry, int index); // as for menu::GameKey

private:
    void addLeaderBoardButton(const std::string& gameNumber);
};

} // namespace allgames
