#pragma once

#include "app/model/RunResult.h"
#include "app/view/menu/HomeTab.h"
#include "stage/data/Xml.h"
#include "stage/display/Node.h"

#include <vector>

namespace menu
{

// The home screen, shown whenever no activity runs: the app's name over a row of tabs, one of which is
// chosen. To the scene manager it says, bubbling or not:
//     "launch_activity" {no, source "allgames"}, or {source "challenge"} with the day's calendar entry (Xml)
//                       as its detail
//     "update_database" when it has changed the policy document
class MainMenu : public stage::Node
{
public:
    MainMenu();

    // After a run of the daily challenge that won something, with the calendar entry that was launched.
    void updateAchievement(const stage::Xml& challenge, const RunResult& run) {}

private:
    void addTitle(float height);
    void addTab(stage::Ref<HomeTab> tab);
    void choose(HomeTab& chosen);

    std::vector<stage::Ref<HomeTab>> _tabs;
};

} // namespace menu
