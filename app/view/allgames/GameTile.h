#pragma once

#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <string>

namespace allgames
{

// One game in the grid of all games, and under it a key to its leaderboard. That key raises
// "launch_leaderboard" with the game's `no`; the event bubbles.
class GameTile : public stage::Node
{
public:
    static constexpr float HEIGHT = 274;

    // `entry`: from the `source` list of the policy document. `index`: the tile's place in the grid.
    GameTile(const stage::Xml& entry, int index);

private:
    void addLeaderBoardButton(const std::string& gameNumber);
};

} // namespace allgames
