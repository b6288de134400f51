#pragma once

#include "app/view/awards/AwardsContainer.h"
#include "app/view/awards/ChallengeLeaderScreen.h"
#include "app/view/awards/NormalDistributionGraph.h"
#include "app/view/menu/HomeTab.h"

namespace awards
{

// What the player has won, and how they stand in this month's challenge.
class AwardsMenu : public menu::HomeTab
{
public:
    AwardsMenu(int place, float sheetHeight);

    void update();

private:
    stage::Ref<stage::Text> addHeading(const std::string& words, float x);

    stage::Ref<AwardsContainer> _allAwards;
    stage::Ref<ChallengeLeaderScreen> _leaderboard;
    stage::Ref<NormalDistributionGraph> _graph;
};

} // namespace awards
