#pragma once

#include "app/model/Ranking.h"
#include "stage/display/Node.h"
#include "stage/text/Text.h"

#include <vector>

namespace challenge
{

// The month's three best players, on the panel under the daily challenge.
class TopPlayers : public stage::Node
{
public:
    static constexpr float BG_WIDTH = 330, HEIGHT = 132;

    TopPlayers();

    void update(); // loads the ranking again

private:
    void showPlayers(const std::vector<RankedPlayer>& players);
    void showNote(const std::string& note); // shown instead of the players
    stage::Ref<stage::Node> addRow(std::size_t place, std::size_t rank);

    std::vector<stage::Ref<stage::Node>> _rows; // from the first place to the third
    stage::Ref<stage::Text> _note;
};

} // namespace challenge
