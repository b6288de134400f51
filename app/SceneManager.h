#pragma once

#include "app/activity/ActivityHost.h"
#include "app/view/menu/MainMenu.h"
#include "stage/data/Json.h"
#include "stage/display/Node.h"
#include "stage/text/Text.h"

namespace analyzer
{
class Analyzer;
}
namespace fittest
{
class FitTest;
}
namespace menu
{
class PausedMenu;
class RatemePopup;
} // namespace menu
namespace profile
{
class UserProfileScreen;
}

// The hub of the app. It loads what all screens share and the player's data, builds the home screen, launches
// activities and answers the back key.
class SceneManager : public stage::Node
{
public:
    SceneManager();
    ~SceneManager() override;

    float assetRatio() const;       // how much of the shared assets is loaded, 0 to 1
    BaseActivity* activity() const; // the open game, also one of the fit test; null if none is open
    bool isAtHome() const;          // whether the home screen is shown and takes touches

    // Starts an activity from the list of all games. Ends a fit test that is under way.
    void launch(int activityNumber);
    // Answers the back key: goes home, or ends the app.
    void forceStop();
    // Saves a run that has ended but isn't recorded yet. Call it when the app ends or goes to the background.
    void saveActivity();
    // Call it when the app comes back, perhaps on another day.
    void wake();
    // Adds a line to the debug overlay, which is hidden from players.
    void showDebugMessage(const std::string& message);

private:
    void initVariables();
    void initView();
    void initController();
    void bringCalendarUpToDate();
    void addHome();
    // Loads what the home screen doesn't need at first.
    void loadRemainingAssets();

    void onLaunchActivity(const stage::Event& event);
    void onActivityGone();
    void countStars(const RunResult& run);
    void onPauseChoice(const std::string& choice);
    void onRateChoice(bool wantsToRate);
    void showHome();
    // Rebuilds the home screen if the day has changed.
    void rebuildOutdatedHome();
    void showFitTest();
    void leaveFitTest();

    void checkDateChanged(); // looks for an app update, once a day
    void showUpdate(const stage::Json& newGames);

    stage::Ref<menu::MainMenu> _mainMenu;
    std::string _homeDay;                     // the day that the home screen was built for
    double _homeSince = 0;                    // when the player last came back to home
    stage::Ref<analyzer::Analyzer> _analyzer; // shown in place of the home menu
    stage::Ref<menu::PausedMenu> _pausedMenu;
    stage::Ref<menu::RatemePopup> _ratemePopup; // the app doesn't show it yet
    stage::Ref<profile::UserProfileScreen> _profile;
    stage::Ref<ActivityHost> _host;
    stage::Ref<fittest::FitTest> _fitTest; // null while it isn't open
    // The calendar entry of the activity launched last; empty if that isn't part of the daily challenge.
    stage::Xml _challengeEntry;
    stage::Ref<stage::Text> _debugText;
};
