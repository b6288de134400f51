/*
 * Takes the app from loading to exit. When the main assets are there, it prepares the data, the
 * nodes and their listeners in that order, then sets isInitialized, for which Main waits. A game
 * starts with a launch_activity event from the home menu or the analyzer; the host runs it, and
 * onGone leads back through showHome(). The screens are siblings that are shown and hidden, but
 * the home menu is replaced when the day changes. Launching, pausing and the back key ask
 * activity() whether a game is open.
 */
#include "app/SceneManager.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/controller/ChallengeService.h"
#include "app/controller/FirebaseController.h"
#include "app/controller/UpdateCheck.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/LMS.h"
#include "app/view/analyzer/Analyzer.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/fittest/FitTest.h"
#include "app/view/menu/HomeWall.h"
#include "app/view/menu/PausedMenu.h"
#include "app/view/menu/RatemePopup.h"
#include "app/view/menu/UpdatePopup.h"
#include "app/view/profile/UserProfileScreen.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/display/Quad.h"
#include "stage/sound/Sound.h"
#include "stage/text/Font.h"

#include <utility>

using namespace stage;

namespace
{

constexpr double FIT_TEST_DELAY = 3; // seconds after the home screen has been built
constexpr double FIT_TEST_SLIDE_TIME = 1;

// ResourceManager also sets fitTestFinished after too many starts, so the flag doesn't prove that
// the test was done.
bool isFitTestDue()
{
    return !ResourceManager::getInstance().appSO()["fitTestFinished"].boolean()
        && !AppState::get().policy.child("fittest").children().empty();
}

void openStorePage()
{
    Stage::get().openPage(ResourceManager::getInstance().settings()["storePage"]);
}

} // namespace

SceneManager::SceneManager()
{
    AppState& state = AppState::get();
    // Made before anything else, because the preloader asks assetRatio() for its progress while
    // loading goes on.
    state.assets = make<Assets>();
    state.assets->load(steps(), {"main"},
                       [this]
                       {
                           initVariables();
                           initView();
                           initController();
                           AppState::get().isInitialized = true;
                           // Sounds and screenshots come last, so that the home screen needn't
                           // wait for them.
                           loadRemainingAssets();
                       });
}

// Defined here, where the classes that the header only declares are complete.
SceneManager::~SceneManager() = default;

void SceneManager::loadRemainingAssets()
{
    const AppState& state = AppState::get();
    state.assets->load(steps(), {"sound"}, [] {});
    state.gamePictures->load(steps(), {"screenshots"}, [] {});
}

float SceneManager::assetRatio() const
{
    return AppState::get().assets->progress();
}

BaseActivity* SceneManager::activity() const
{
    // While the fit test is open, its answer counts even if it is null; the host isn't asked.
    return _fitTest ? _fitTest->activity() : _host ? _host->activity() : nullptr;
}

bool SceneManager::isAtHome() const
{
    return _mainMenu && _mainMenu->isVisible() && _mainMenu->isTouchable() && !_profile->isVisible();
}

void SceneManager::initVariables()
{
    AppState& state = AppState::get();
    ResourceManager& resources = ResourceManager::getInstance();
    // Must come before the calendar is brought up to date, which uses this store.
    LMS::getInstance().init(resources.storage(), resources.settings()["applicationId"], state.policy,
                            Stage::get().date());
    bringCalendarUpToDate();

    // Until the monitor exists, isNetworkAvailable() returns false.
    state.networkMonitor =
        std::make_unique<NetworkMonitor>(Stage::get().steps(), resources.settings()["probeAddress"]);
    FirebaseController::getInstance().signIn(steps());
}

void SceneManager::bringCalendarUpToDate()
{
    ChallengeCalendar(AppState::get().policy).bringUpToDate(Stage::get().date(), LMS::getInstance());
    ResourceManager::getInstance().savePolicy();
}

// Adds the children from back to front. The pause menu lies behind the host and can still be seen,
// because a paused activity is hidden.
void SceneManager::initView()
{
    registerFont("Playtime", *AppState::get().assets);
    add<menu::HomeWall>();
    addHome();
    // Keeps the player from opening a game by touch before the fit test slides in. showHome()
    // turns touches on again.
    _mainMenu->setTouchable(!isFitTestDue());
    _analyzer = add<analyzer::Analyzer>();
    _analyzer->hide();
    _pausedMenu = add<menu::PausedMenu>(AppState::get().policy);
    _pausedMenu->setName("pause");
    _pausedMenu->hide();
    _ratemePopup = add<menu::RatemePopup>();
    _ratemePopup->setName("rateme");
    _ratemePopup->hide();
    _profile = add<profile::UserProfileScreen>();
    _profile->setName("profile");
    _profile->hide();
    _host = add<ActivityHost>(
        ActivityHost::Callbacks{.onGone = [this](auto&) { onActivityGone(); },
                                .onRunEnded = [this](const RunResult& run) { countStars(run); },
                                .onPause = [this] { _pausedMenu->appear(); }});

    constexpr float DEBUG_HEIGHT = 400;
    // The text is aligned to the bottom of its box, so the newest line stays in view and older
    // ones move up.
    _debugText =
        add<Text>("", TextStyle{.size = 18, .width = 600, .height = DEBUG_HEIGHT, .alignY = AlignY::BOTTOM});
    _debugText->setPosition(680, Stage::get().height() - DEBUG_HEIGHT);
    _debugText->setTouchable(false);
    _debugText->hide();
}

// Also called for each rebuilt home, so everything that listens to the menu is connected here and
// not in initController().
void SceneManager::addHome()
{
    constexpr int INDEX_IN_FRONT_OF_WALL = 1;
    _homeDay = Stage::get().date().dayText();
    _mainMenu = make<menu::MainMenu>();
    _mainMenu->setName("home");
    // A fixed index puts a rebuilt home where the old one was; a plain add() would lay it over the
    // other screens.
    addAt(*_mainMenu, INDEX_IN_FRONT_OF_WALL);
    _mainMenu->on("launch_activity", [this](const Event& event) { onLaunchActivity(event); });
    _mainMenu->on("update_database", [](auto&) { ResourceManager::getInstance().savePolicy(); });
    _mainMenu->on("update_badge", [](auto&) { ResourceManager::getInstance().savePolicy(); });
    _mainMenu->on("launch_profile", [this](auto&) { _profile->open(); });
    _mainMenu->on("launch_analyzer",
                  [this](auto&)
                  {
                      _mainMenu->hide();
                      _analyzer->open();
                  });
}

// Connects the nodes that stay as long as the scene manager. It needs them all, so it follows
// initView().
void SceneManager::initController()
{
    _analyzer->on("launch_activity", [this](const Event& event) { onLaunchActivity(event); });
    _analyzer->on("cancel", [this](auto&) { showHome(); });
    _pausedMenu->on("change", [this](const Event& event) { onPauseChoice(event["type"].text()); });
    _ratemePopup->on(BasePopup::SELECT_BUTTON,
                     [this](const Event& event) { onRateChoice(event["type"] == BasePopup::SUBMIT); });

    _profile->on(profile::UserProfileScreen::CANCEL,
                 [this](auto&)
                 {
                     _profile->hide();
                     Stage::get().ignoreSecondTap();
                     // Comes before the call below, so that a new menu, not the one being removed,
                     // hears that the account was closed.
                     rebuildOutdatedHome(); // the profile may have been open overnight
                     _mainMenu->onAccountClosed();
                 });
    _profile->on(profile::UserProfileScreen::UPDATE_DATABASE,
                 [this](auto&)
                 {
                     ResourceManager::getInstance().savePolicy();
                     _mainMenu->update();
                 });

    on("debug_message", [this](const Event& event) { showDebugMessage(event["message"].text()); });

    ResourceManager::getInstance().sendPageView("home");
    // Both conditions are checked when the delay is over, since a game may have been launched in
    // the meantime.
    after(FIT_TEST_DELAY,
          [this]
          {
              checkDateChanged();
              if (isFitTestDue() && !activity())
                  showFitTest();
          });
}

void SceneManager::showFitTest()
{
    AppState::get().isFitTestMode = true;
    _fitTest = make<fittest::FitTest>();
    addAt(*_fitTest, _host->index()); // behind the games: a game may open while the fit test slides out
    _fitTest->on("complete", [this](auto&) { leaveFitTest(); });
    // Starts one stage height above the screen and slides down. The home menu is hidden only when
    // the fit test covers it.
    _fitTest->setY(-Stage::get().height());
    Stage::get().ignoreSecondTap();
    _fitTest->tween(FIT_TEST_SLIDE_TIME, {.y = 0, .then = [this] { _mainMenu->hide(); }});
}

void SceneManager::leaveFitTest()
{
    AppState::get().isFitTestMode = false;
    // Emptying the member first makes activity() and forceStop() treat the fit test as closed
    // while it still slides out. After this method returns, its parent keeps it alive until the
    // tween removes it.
    const auto fitTest = std::exchange(_fitTest, nullptr);
    fitTest->clearListeners();
    fitTest->add<Quad>(Stage::WIDTH, Stage::get().height(), WHITE, 0.f); // takes all touches
    fitTest->tween(FIT_TEST_SLIDE_TIME, {.y = Stage::get().height(), .then = [&fitTest = *fitTest] {
                                             fitTest.removeFromParent();
                                         }});
    showHome();
}

void SceneManager::launch(int activityNumber)
{
    if (_fitTest)
        leaveFitTest();
    // Takes the same way as a tap on the menu. The event carries no calendar entry, so the game
    // doesn't count towards the daily challenge.
    _mainMenu->raise("launch_activity", {{"no", std::to_string(activityNumber)}, {"source", "allgames"}});
}

void SceneManager::onLaunchActivity(const Event& event)
{
    // A second launch, such as from a double tap, is ignored while a game is open.
    if (activity())
        return;
    ActivityHost::Launch launch{.no = event["no"].text(), .source = event["source"].text()};
    // The pointer form of any_cast gives null unless the detail holds an Xml, which marks a launch
    // from the daily challenge.
    const Xml* const challenge = std::any_cast<Xml>(&event.detail);
    // Cleared for other launches too; otherwise countStars() would credit their runs to the
    // previous challenge.
    _challengeEntry = challenge ? *challenge : Xml();
    if (challenge)
    {
        launch.no = challenge->attribute("no");
        launch.data = challenge->attribute("data");
    }
    // The screen that asked may be the analyzer, so a failed launch goes back to home.
    if (!_host->launch(launch))
        return showHome();
    _mainMenu->setTouchable(false);
    _mainMenu->hide();
    _mainMenu->pause();
    _analyzer->hide();
    ResourceManager::getInstance().sendPageView(activity()->gameData().at("activity"));
}

void SceneManager::onActivityGone()
{
    showHome();
    checkDateChanged();
}

// If the run belongs to the daily challenge, adds the stars that it earned beyond those its game already had.
// The home screen shows them when the player comes back to it.
void SceneManager::countStars(const RunResult& run)
{
    if (_challengeEntry && run.normalScore() != 0)
        _mainMenu->updateAchievement(_challengeEntry, run);
}

void SceneManager::saveActivity()
{
    if (activity())
        activity()->save();
}

void SceneManager::onPauseChoice(const std::string& choice)
{
    // The game may be gone by the time the choice arrives.
    if (!activity())
        return;
    _pausedMenu->hide();
    if (choice == "quit")
        activity()->quit();
    else if (choice == "restart")
        activity()->restart();
    else if (choice == "howto")
        activity()->howToPlay();
    else
        activity()->resume();
}

void SceneManager::onRateChoice(bool wantsToRate)
{
    _ratemePopup->hide();
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    // Once true, it stays true: declining later doesn't undo an earlier yes.
    store.set("rateDone", wantsToRate || store["rateDone"].boolean());
    store.flush();
    if (wantsToRate)
        openStorePage();
}

void SceneManager::showHome()
{
    _pausedMenu->hide();
    _analyzer->hide();
    // May replace _mainMenu, so it comes before the calls that show the menu.
    rebuildOutdatedHome();
    _mainMenu->resume();
    _mainMenu->appear();
    _mainMenu->setTouchable(true);
    // forceStop() measures from here whether a back press was still meant for the game.
    _homeSince = Stage::get().now();
    Stage::get().ignoreSecondTap();
}

void SceneManager::wake()
{
    // Elsewhere the rebuild can wait, because showHome() and closing the profile do it.
    if (isAtHome())
        rebuildOutdatedHome();
}

void SceneManager::rebuildOutdatedHome()
{
    // The old home stays while stars are being uploaded: the reply must be stored before a new month begins.
    if (_homeDay == Stage::get().date().dayText() || ChallengeService::getInstance().isUploading())
        return;
    // The calendar comes first, so that the new menu is built from today's entries. addHome() then
    // refills _mainMenu, which the move below empties.
    bringCalendarUpToDate();
    _mainMenu->removeFromParent();
    after(0, [gone = std::move(_mainMenu)] {}); // destroyed later: the old home may be handling an event
    addHome();
}

void SceneManager::forceStop()
{
    // Until then the nodes used below don't exist.
    if (!AppState::get().isInitialized)
        return;
    ResourceManager& resources = ResourceManager::getInstance();
    // Back ends the app from home and from the fit test, even during one of its games. From
    // another game or the analyzer it goes home.
    if (_fitTest || (!activity() && !_analyzer->isVisible()))
    {
        constexpr double DOUBLE_PRESS_TIME = 0.5; // a press this soon after a game was still meant for it
        // With home shown at 10.0, a press at 10.3 is ignored and one at 10.5 ends the app.
        if (Stage::get().now() < _homeSince + DOUBLE_PRESS_TIME)
            return;
        resources.sendPageView("Quit");
        // The second's delay gives the page view time to go out.
        after(1, [] { Stage::get().exit(); });
        return;
    }
    // close() doesn't call onGone, so home is shown here. With only the analyzer open, it does
    // nothing.
    _host->close();
    showHome();
    resources.sendPageView("home");
}

void SceneManager::showDebugMessage(const std::string& message)
{
    _debugText->setText(_debugText->text() + message + "\n");
}

void SceneManager::checkDateChanged()
{
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    const std::string today = Stage::get().date().dayText();
    if (store["lastUpdateDate"].text() == today)
        return;
    // Stored before the answer is known, so a check that fails isn't repeated until another day.
    store.set("lastUpdateDate", today);
    store.flush();
    // The reply may come during a game; the update is announced when no game is open.
    const auto announce = [this](const Json& newGames) {
        steps().when([this] { return !_fitTest && !activity(); }, [this, newGames] { showUpdate(newGames); });
    };
    UpdateCheck::start(steps(), announce);
}

void SceneManager::showUpdate(const Json& newGames)
{
    add<menu::UpdatePopup>(newGames)->on(menu::UpdatePopup::SUBMIT_UPDATE, [](auto&) { openStorePage(); });
}
