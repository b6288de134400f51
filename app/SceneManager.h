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

// The hub of the app. It loads what all screens share, brings the player's stores up to date and builds the
// home stage; then it launches activities and answers the back key.
class SceneManager : public stage::Node
{
public:
    SceneManager();
    ~SceneManager() override;

    float assetRatio() const;       // loaded part of what home needs, 0 to 1
    BaseActivity* activity() const; // in the fit test, too
    bool isAtHome() const;          // whether the home screen is shown and takes touches

    // Starts an activity from the list of all games. Ends a fit test that is under way.
    void launch(int no);
    // Answers the back key: goes home, or ends the app.
    void forceStop();
    // Call it when the app ends or goes to the background, perhaps for good: saves a run that has ended.
    void saveActivity();
    // Call it when the app comes back, perhaps on another day.
    void wake();
    // Adds a line to a debug overlay that players never see.
    void showDebugMessage(const std::string& message);

private:
    void initVariables();
    void initView();
    void initController();
    void bringCalendarUpToDate();
    void addHome();
    // Loads what the home screen doesn't need at first.
    void loadMore();

    void onLaunchActivity(const stage::Event& event);
    void onActivityGone();
    void earn(const RunResult& run);
    void onPauseChoice(const std::string& choice);
    void onRateChoice(bool isRating);
    void showHome();
    // Rebuilds home when the day has changed.
    void followDate();
    void showFitTest();
    void leaveFitTest();

    void checkDateChanged();
    void showUpdate(const stage::Json& newGames);

    stage::Ref<menu::MainMenu> _mainMenu;
    std::string _homeDay;                     // the day that home was built for
    double _homeSince = 0;                    // when the player last came back to home
    stage::Ref<analyzer::Analyzer> _analyzer; // shown in place of the home menu
    stage::Ref<menu::PausedMenu> _pausedMenu;
    stage::Ref<menu::RatemePopup> _ratemePopup; // nobody shows it yet
    stage::Ref<profile::UserProfileScreen> _profile;
    stage::Ref<ActivityHost> _host;
    stage::Ref<fittest::FitTest> _fitTest; // covers everything until it is left
    stage::Xml _challenge; // the calendar's entry, if the newest activity was launched from there
    stage::Ref<stage::Text> _debugText;
};
