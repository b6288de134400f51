#include "app/SceneManager.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/activity/LaunchRecord.h"
#include "app/controller/FirebaseController.h"
#include "app/controller/UpdateCheck.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/LMS.h"
#include "app/model/PolicyDocument.h"
#include "app/view/base/BaseActivity.h"
#include "app/view/menu/HomeWall.h"
#include "app/view/menu/PausedMenu.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/controls/Alert.h"
#include "stage/sound/Sound.h"
#include "stage/text/Font.h"

using namespace stage;

namespace
{

constexpr double HOME_DELAY = 3; // until the home menu takes touches
constexpr const char* CHALLENGE = "challenge";

void savePolicy()
{
    PolicyDocument::save(ResourceManager::getInstance().storage(), AppState::get().policy);
}

} // namespace

SceneManager::SceneManager()
{
    AppState& state = AppState::get();
    state.assets = make<Assets>();
    state.assets->load(steps(), {"main", "sound"},
                       [this]
                       {
                           initVariables();
                           initView();
                           initController();
                           AppState::get().isInitialized = true;
                       });
}

SceneManager::~SceneManager() = default;

float SceneManager::assetRatio() const
{
    return AppState::get().assets->progress();
}

void SceneManager::initVariables()
{
    AppState& state = AppState::get();
    ResourceManager& resources = ResourceManager::getInstance();
    const Date today = Stage::get().date();

    LMS& learning = LMS::getInstance();
    learning.init(resources.storage(), resources.settings()["applicationId"], state.policy, today);
    ChallengeCalendar(state.policy).bringUpToDate(today, learning);
    savePolicy();

    state.monitor =
        std::make_unique<NetworkMonitor>(Stage::get().steps(), resources.settings()["probeAddress"]);
    state.monitor->onChange(
        [&state](bool isAvailable)
        {
            for (std::size_t i = 0, count = state.urlFunctions.size(); isAvailable && i < count; ++i)
                state.urlFunctions[i]();
        });
    FirebaseController::getInstance().signIn(steps());
}

void SceneManager::initView()
{
    registerFont("Playtime", *AppState::get().assets);
    add<menu::HomeWall>();
    _mainMenu = add<menu::MainMenu>();
    _mainMenu->setName("home");
    _mainMenu->setTouchable(false);
    _pausedMenu = add<menu::PausedMenu>(AppState::get().policy);
    _pausedMenu->setName("pause");
    _pausedMenu->hide();
}

void SceneManager::initController()
{
    _mainMenu->on("launch_activity", [this](const Event& event) { onLaunchActivity(event); });
    _mainMenu->on("update_database", [](auto&) { savePolicy(); });
    _mainMenu->on("update_badge", [](auto&) { savePolicy(); });
    _pausedMenu->on("change", [this](const Event& event) { onPauseChoice(event["type"].text()); });

    ResourceManager::getInstance().sendPageView("home");
    after(HOME_DELAY,
          [this]
          {
              checkDateChanged();
              _mainMenu->setTouchable(!AppState::get().isFitTestMode);
          });
}

void SceneManager::launch(int no)
{
    _mainMenu->raise("launch_activity", {{"no", std::to_string(no)}, {"source", "allgames"}});
}

void SceneManager::onLaunchActivity(const Event& event)
{
    if (_activity)
        return;
    _source = event["source"].text();
    const Xml* const challenge = std::any_cast<Xml>(&event.detail);
    _challenge = challenge ? *challenge : Xml();
    const std::string no = challenge ? challenge->attribute("no") : event["no"].text();

    const Xml entry = AppState::get().policy.child("source").child("activity", "no", no);
    const std::string className = entry.attribute("className");
    if (!ActivityRegistry::has(className))
    {
        logLine("There is no activity number " + no + ".");
        return showHome();
    }

    AppState::get().run.isScoreUpdated = true;
    _mainMenu->setTouchable(false);
    _mainMenu->hide();
    const GameData record =
        launchRecord(className, (challenge ? *challenge : entry).attribute("data"), _source);
    _activity = ActivityRegistry::create(className, record);
    _activity->on(BaseActivity::ACTIVITY_COMPLETE, [this](auto&) { onActivityComplete(); });
    _activity->on(BaseActivity::HALT_ACTIVITY,
                  [this](auto&)
                  {
                      removeActivity();
                      showHome();
                      checkDateChanged();
                  });
    _activity->on(BaseActivity::ACTIVITY_PAUSE,
                  [this](auto&)
                  {
                      _activity->hide();
                      _pausedMenu->appear();
                  });
    add(_activity);
    ResourceManager::getInstance().sendPageView(record.at("activity"));
}

void SceneManager::onActivityComplete()
{
    removeActivity();
    showHome();
    checkDateChanged();
    if (_source == CHALLENGE && !AppState::get().run.isScoreUpdated)
        _mainMenu->updateAchievement(_challenge);
}

void SceneManager::onPauseChoice(const std::string& choice)
{
    if (!_activity)
        return;
    _pausedMenu->hide();
    _activity->show();
    choice == "quit" ? _activity->quit() : _activity->resume();
}

void SceneManager::removeActivity()
{
    _pausedMenu->hide();
    Stage::get().speaker().stopAll();
    _activity->clearListeners();
    _activity->removeFromParent();
    // It may be telling us so itself, and needs to finish its sentence.
    after(0, [gone = std::move(_activity)] {});
    _activity = nullptr;
}

void SceneManager::showHome()
{
    _mainMenu->appear();
    _mainMenu->setTouchable(true);
}

void SceneManager::forceStop()
{
    if (!AppState::get().isInitialized)
        return;
    ResourceManager& resources = ResourceManager::getInstance();
    if (!_activity)
    {
        resources.sendPageView("Quit");
        after(1, [] { Stage::get().exit(); });
        return;
    }
    removeActivity();
    showHome();
    resources.sendPageView("home");
}

void SceneManager::checkDateChanged()
{
    KeyValueStore& store = ResourceManager::getInstance().appSO();
    const std::string today = Stage::get().date().dayText();
    if (store["lastUpdateDate"].text() == today)
        return;
    store.set("lastUpdateDate", today);
    store.flush();
    // The news may come late, and never into a game.
    const auto announce = [this](const Json& newGames)
    { steps().when([this] { return !_activity; }, [newGames] { showUpdate(newGames); }); };
    UpdateCheck::start(steps(), announce);
}

void SceneManager::showUpdate(const Json& newGames)
{
    std::string news;
    for (const Json& game : newGames.items())
        for (const auto& [name, value] : game.members())
            news += (news.empty() ? "" : "\n") + value.text() + "  " + name;
    Alert::show(
        "A new Kestrel is here", news,
        {"Update", [] { Stage::get().openPage(ResourceManager::getInstance().settings()["storePage"]); }},
        {"Later"});
}
