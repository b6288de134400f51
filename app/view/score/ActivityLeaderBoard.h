#pragma once

#include "app/model/ActivityKey.h"
#include "app/model/Ranking.h"
#include "stage/controls/Scroller.h"
#include "stage/text/Text.h"

namespace score
{

// The list of an activity's best players in the world, the player's own rows lit up.
class ActivityLeaderBoard : public stage::Scroller
{
public:
    static constexpr float WIDTH = 490;

    ActivityLeaderBoard(ActivityKey key, float height);

    // Reads it anew; until that has worked the rows stay.
    void update();

private:
    void show(std::vector<RankedPlayer> players);
    void addRows();

    ActivityKey _key;
    std::vector<RankedPlayer> _players;
    stage::Steps::Handle _filling;
    stage::Ref<stage::Text> _emptyNote;
};

} // namespace score
