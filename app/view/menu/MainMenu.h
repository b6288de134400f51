#pragma once

#include "app/model/RunResult.h"
#include "app/view/awards/AwardsMenu.h"
#include "app/view/challenge/Achievement.h"
#include "app/view/challenge/Calendar.h"
#include "app/view/challenge/DailyChallenge.h"
#include "app/view/menu/HomeTab.h"

#include <vector>

namespace menu
{

// The home screen: the app's name over a row of tabs, one of which is chosen. Below the tab of the daily
// challenge is a panel (Achievement). For the scene manager, the home screen raises:
//     "launch_activity" {no, source "allgames"}, or {source "challenge"} with the day's calendar entry (Xml)
//                       as its detail
//     the panel's events, see Achievement
class MainMenu : public stage::Node
{
public:
    MainMenu();

    // Shows and records a run of the daily challenge. `entry` is the calendar entry that was launched.
    void updateAchievement(const stage::Xml& entry, const RunResult& run);
    // Shows the player's progress after a backup has been restored.
    void update();
    void onAccountClosed();

private:
    void addTitle(float height);
    void addBird(float sheetY);
    template <class Tab> stage::Ref<Tab> addTab(stage::Ref<Tab> tab);
    void choose(HomeTab& chosen);
    void showDay(int day); // of the month, from 0

    stage::Ref<stage::Node> _bird;
    std::vector<stage::Ref<HomeTab>> _tabs;
    stage::Ref<challenge::DailyChallenge> _dailyChallenge;
    stage::Ref<challenge::Calendar> _calendar;
    stage::Ref<awards::AwardsMenu> _awardsMenu;
    stage::Ref<challenge::Achievement> _achievement;
    int _currDay = 0; // the day of the month that is shown, from 0
};

} // namespace menu
