#pragma once

#include "app/model/ActivityKey.h"
#include "app/view/score/RankingList.h"
#include "stage/text/Text.h"

namespace score
{

// An activity's best players in the world.
class ActivityLeaderBoard : public RankingList
{
public:
    ActivityLeaderBoard(ActivityKey key, float height);

    // Reads it anew; until that has worked the rows stay.
    void update();

private:
    ActivityKey _key;
    stage::Ref<stage::Text> _note; // in place of the rows
};

} // namespace score
