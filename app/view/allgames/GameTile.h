#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <string>

namespace allgames
{

// One game in the grid of all games: a key with its picture and name, which raises "launch_activity", and
// under it one for its best players, which raises "launch_leaderboard". Both bubble, with the game's `no`.
class GameTile : public stage::Node
{
public:
    // `entry`: of the policy document's source list.
    GameTile(const stage::Xml& entry, stage::Color color);

private:
    void addActivityButton(const stage::Xml& entry, stage::Color color);
    void addLeaderBoardButton(const std::string& no);
    void press(std::string event, stage::Json data);
};

} // namespace allgames
