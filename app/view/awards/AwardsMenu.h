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
    AwardsMenu(int tabIndex, float sheetHeight);

    void update();

    // Add keys that lead to the player's account ("launch_profile") and to the analyzer ("launch_analyzer"),
    // at the sheet's lower edge. The app doesn't call these yet.
    void initProfileButton();
    void initAnalyzerButton();

private:
    stage::Ref<stage::Text> addHeading(const std::string& words, float x);
    void addButton(const char* event, const char* icon, float x, float width, const std::string& words);

    stage::Ref<AwardsContainer> _allAwards;
    stage::Ref<ChallengeLeaderScreen> _leaderboard;
    stage::Ref<NormalDistributionGraph> _graph;
};

} // namespace awards
