/*
 * Steers the running app for scripts and tests: it starts games, plays them and reports their
 * state as JSON. addCommandsTo() offers this as text commands, and tests can call the same methods
 * directly. play() builds on open(), and open() on launch(); launch() returns a fault as text,
 * while the other two throw it. A Player does the touching and waiting.
 */
#include "tools/drive/AppDriver.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/SceneManager.h"
#include "app/model/LMS.h"
#include "app/view/base/BaseActivity.h"
#include "stage/Stage.h"
#include "stage/data/NumberText.h"
#include "tools/drive/Player.h"

#include <stdexcept>

using stage::Json;
using stage::Xml;

namespace
{

Json valueOf(const std::string& text)
{
    // "true" becomes a truth value and "12" a number; text that is neither, such as "org.test",
    // stays text.
    if (text == "true" || text == "false")
        return text == "true";
    const auto number = stage::readNumber(text);
    return number ? Json(*number) : Json(text);
}

template <class Kind> Kind* findNode(stage::Node& node)
{
    // The node itself is tested before its children, and each child's whole branch before the next
    // child, so the first match in tree order is returned.
    if (auto* const found = dynamic_cast<Kind*>(&node))
        return found;
    for (const auto& child : node.children())
        if (auto* const found = findNode<Kind>(*child))
            return found;
    return nullptr;
}

// Attributes become members of the record. Children with the same name become a list under that name.
Json toJson(const Xml& element)
{
    Json record = Json::record();
    for (const auto& [name, value] : element.attributes())
        record[name] = valueOf(value);
    for (const Xml& child : element.children())
        record[child.name()].push(toJson(child));
    return record;
}

} // namespace

void AppDriver::addCommandsTo(Driver& driver)
{
    using Words = Driver::Words;
    // The commands keep a pointer to this object, so it must exist for as long as the driver may
    // run them.
    driver.add("launch NO",
               [this](const Words& words)
               {
                   open(stage::wholeNumber(words[0].number()));
                   return Json::record();
               });
    driver.add("launch NO LEVEL",
               [this](const Words& words)
               {
                   play(stage::wholeNumber(words[0].number()), stage::wholeNumber(words[1].number()));
                   return Json::record();
               });
    driver.add("play SECONDS",
               [this](const Words& words)
               {
                   playAtRandom(words[0].seconds());
                   return state();
               });
    driver.add("skip", [this](const Words&) { return Json{{"skipped", skipScene()}}; });
    driver.add("state", [this](const Words&) { return state(); });
    driver.add("store", [this](const Words&) { return store(); });
}

std::string AppDriver::launch(int no)
{
    // The result is empty on success and otherwise says why nothing was started. A running
    // activity is left alone.
    if (!_app.hasStarted())
        return "The app is still starting.";
    SceneManager& sceneManager = _app.sceneManager();
    if (sceneManager.activity())
        return "An activity is running already.";
    sceneManager.launch(no);
    // An unknown number shows in that there is still no activity after the launch.
    return sceneManager.activity() ? "" : "There is no activity number " + std::to_string(no) + ".";
}

void AppDriver::open(int no)
{
    Player player;
    // launch() refuses while the app is starting. If the wait ends without success, launch() is
    // what reports it.
    player.waitFor([&] { return _app.hasStarted(); });
    if (const std::string fault = launch(no); !fault.empty())
        throw std::runtime_error(fault);
    player.until("Play");
}

void AppDriver::play(int no, int level)
{
    open(no);
    Player player;
    // open() returns only if launch() found an activity, so the pointer can be followed here.
    BaseActivity& activity = *_app.sceneManager().activity();
    if (level < 1)
        throw std::runtime_error("The first level is 1.");
    // The number of levels is known only from the opened game, so a level that is refused leaves
    // the game open. A count of 0 sets no upper limit.
    if (const int levelCount = activity.levelCount(); levelCount > 0 && level > levelCount)
        throw std::runtime_error("This game has " + std::to_string(levelCount) + " levels.");
    // The level has to be set before the tap on "Play" begins the run.
    activity.beginAt(level);
    player.tap("Play");
    if (!player.waitFor([&] { return isAt("play"); }))
        throw std::runtime_error("The run doesn't begin.");
}

void AppDriver::playAtRandom(double seconds)
{
    Player player;
    // The end is measured on the stage's clock, not in real time. The loop ends earlier if the
    // game is over.
    const double endTime = stage::Stage::get().now() + seconds;
    while (stage::Stage::get().now() < endTime && !isAt("game_over"))
    {
        // The pause page of the fit test has no "resume" button: any touch ends the pause.
        if (!isAt("pause") || !player.sees("resume"))
        {
            player.touchSomething();
            continue;
        }
        player.tap("resume");
        // Without this check, a covered button would be tapped again and again until the time is
        // up.
        if (isAt("pause"))
            throw std::runtime_error("The game can't go on: something lies over its pause menu.");
    }
}

bool AppDriver::skipScene()
{
    auto* const instruction = findNode<BaseInstruction>(_app.sceneManager());
    // False means that there is no instruction or that it had nothing to skip.
    return instruction && instruction->skipScene();
}

Json AppDriver::state() const
{
    const BaseActivity* const activity = _app.sceneManager().activity();
    if (!activity)
        return {{"class", nullptr}};
    // The progress is added to the class, so the members depend on the game. Without an activity,
    // the class is null and stands alone.
    Json state{{"class", activity->gameData().at("activity")}};
    for (const auto& [name, value] : activity->progress().members())
        state[name] = value;
    return state;
}

Json AppDriver::store() const
{
    const Xml& policy = AppState::get().policy;
    // Starting with a list gives [] when there are no badges. It also keeps all awards in one list
    // in document order, where toJson() of the parent would sort them by element name.
    Json badges = Json::list();
    for (const Xml& award : policy.child("badges").children())
        badges.push(toJson(award));
    return {{"learning", LMS::getInstance().db()},
            {"keys", ResourceManager::getInstance().appSO().all()},
            {"calendar", toJson(policy.child("calendar"))},
            {"badges", badges}};
}
