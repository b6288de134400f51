#pragma once

#include "app/view/score/RankingList.h"

namespace awards
{

// The hundred best players of this month's challenge.
class ChallengeLeaderScreen : public score::RankingList
{
public:
    explicit ChallengeLeaderScreen(float height);

    void update(); // reads the players again
};

} // namespace awards
