/*
 * Turns a line of text into an action on the stage, and its outcome into a JSON record. answer()
 * splits the line into words, run() takes the first command whose name and number of arguments
 * fit, and the command's action works on the stage, either directly or through `_player`. An error
 * thrown on the way becomes the answer's "error", so a bad command doesn't end the program. The
 * constructor registers the commands and needs a stage that exists already. Sounds played between
 * commands or during them collect in `_sounds` until they are asked for.
 */
#include "tools/drive/Driver.h"

#include "stage/Stage.h"
#include "stage/data/NumberText.h"
#include "stage/sound/Sound.h"

#include <cmath>
#include <cstdlib>
#include <memory>
#include <stdexcept>
#include <typeinfo>

#include <cxxabi.h>

using namespace stage;

namespace
{

constexpr double MAX_COMMAND_SECONDS = 24 * 60 * 60;

// Words are separated by spaces; a quoted word is written as in JSON, so it may hold spaces, \" and \n.
Driver::Words split(const std::string& line)
{
    constexpr const char* WHITESPACE = " \t\r";
    Driver::Words words;
    for (auto start = line.find_first_not_of(WHITESPACE); start != std::string::npos;)
    {
        const bool isQuoted = line[start] == '"';
        auto end = isQuoted ? start + 1 : line.find_first_of(WHITESPACE, start);
        // A backslash takes the next character with it, so an escaped quotation mark doesn't end
        // the word. If it is the last character of the line, `end` lands beyond the line, which
        // the check below catches.
        while (isQuoted && end < line.size() && line[end] != '"')
            end += line[end] == '\\' ? 2 : 1;
        // `end` is still on the closing mark here and moves one past it, so `word` keeps both its
        // marks and can be parsed as a JSON string.
        if (isQuoted && end++ >= line.size())
            throw std::runtime_error("A quotation mark at the end is missing.");
        const std::string word = line.substr(start, end - start);
        const auto text = isQuoted ? Json::parse(word) : Json(word);
        if (!text)
            throw std::runtime_error("These quotes can't be read: " + word);
        words.push_back({text->text()});
        start = line.find_first_not_of(WHITESPACE, end);
    }
    return words;
}

Point pointFrom(const Driver::Words& words, int firstIndex = 0)
{
    return {static_cast<float>(words[firstIndex].number()),
            static_cast<float>(words[firstIndex + 1].number())};
}

// The finger is an optional last argument: when the line has no word at `index`, finger 0 is used.
int fingerFrom(const Driver::Words& words, std::size_t index)
{
    return index < words.size() ? wholeNumber(words[index].number()) : 0;
}

Json boxNumbers(const Rect& box)
{
    Json numbers = Json::list();
    // Rounds to tenths: 12.34 becomes 123.4, then 123, then 12.3.
    for (const float value : {box.x, box.y, box.width, box.height})
        numbers.push(std::round(value * 10.) / 10);
    return numbers;
}

std::string className(const Node& node)
{
    int status = 0;
    // The demangled name is allocated with malloc(), so it must be released with free(). When
    // demangling fails, the pointer is null and the raw type name is used.
    const std::unique_ptr<char, void (*)(void*)> name{
        abi::__cxa_demangle(typeid(node).name(), nullptr, nullptr, &status), std::free};
    const std::string qualifiedName = name ? name.get() : typeid(node).name();
    const auto scopeEnd = qualifiedName.rfind("::");
    return scopeEnd == std::string::npos ? qualifiedName : qualifiedName.substr(scopeEnd + 2);
}

// "visible" tells only whether the node and its parents are switched on and face the viewer. A
// fully transparent or clipped node can still have true here, although "find" wouldn't list it.
Json toJson(const Node& node)
{
    Json record{{"class", className(node)},
                {"name", node.name()},
                {"box", boxNumbers(node.boundsIn(Stage::get().root()))},
                {"visible", Player::isVisible(node)},
                {"touchable", node.isTouchable()}};
    if (!node.text().empty())
        record["text"] = node.text();
    if (!node.pictureName().empty())
        record["picture"] = node.pictureName();
    return record;
}

// Descends into hidden nodes, too, so the tree also shows what a player can't see. A node without
// children gets no "children" entry.
Json treeRecord(const Node& node)
{
    Json record = toJson(node);
    for (const Ref<Node>& child : node.children())
        record["children"].push(treeRecord(*child));
    return record;
}

} // namespace

double Driver::Word::number() const
{
    const auto number = readNumber(text);
    if (!number)
        throw std::runtime_error("\"" + text + "\" is no number.");
    return *number;
}

double Driver::Word::seconds() const
{
    const double seconds = number();
    // Both ends are allowed: 0 and 86400 pass, while -1 and 86401 throw.
    if (seconds < 0 || seconds > MAX_COMMAND_SECONDS)
        throw std::runtime_error("Seconds go from 0 to " + numberText(MAX_COMMAND_SECONDS) + ", a day.");
    return seconds;
}

Driver::Driver()
{
    Stage& stage = Stage::get();
    // The callback keeps `this`, so the driver must stay at its address for as long as the stage
    // may play sounds.
    stage.speaker().onPlay([this](const Sound& sound) { _sounds.push(sound.name()); });
    // Makes an Action of a function that returns nothing. The empty record adds nothing to {"ok":
    // true}.
    const auto withoutResult = [](auto action)
    {
        return [action](const Words& words)
        {
            action(words);
            return Json::record();
        };
    };
    add("tick SECONDS", withoutResult([this](const Words& words) { _player.wait(words[0].seconds()); }));
    add("tap X Y", withoutResult([this](const Words& words) { _player.tap(pointFrom(words)); }));
    add("tap \"TEXT\"", withoutResult([this](const Words& words) { _player.tap(words[0].text); }));
    // A command has a fixed number of arguments, so each of these is added twice: "press X Y"
    // takes two and "press X Y FINGER" three.
    for (const std::string finger : {"", " FINGER"})
    {
        add("press X Y" + finger,
            withoutResult([&stage](const Words& words)
                          { stage.press(pointFrom(words), 0, fingerFrom(words, 2)); }));
        add("move X Y" + finger,
            withoutResult([&stage](const Words& words)
                          { stage.move(pointFrom(words), fingerFrom(words, 2)); }));
        add("release" + finger,
            withoutResult([&stage](const Words& words) { stage.release(0, fingerFrom(words, 0)); }));
    }
    add("drag X Y X Y SECONDS",
        withoutResult([this](const Words& words)
                      { _player.drag(pointFrom(words), pointFrom(words, 2), words[4].seconds()); }));
    add("drag \"TEXT\" \"TEXT\" SECONDS",
        withoutResult(
            [this](const Words& words) {
                // Both places are found before the finger goes down, so the drag doesn't follow a
                // target that moves meanwhile.
                _player.drag(_player.placeOf(words[0].text), _player.placeOf(words[1].text),
                             words[2].seconds());
            }));
    add("away SECONDS", withoutResult([this](const Words& words) { _player.leaveApp(words[0].seconds()); }));
    add("type \"TEXT\"", withoutResult([&stage](const Words& words) { stage.type(words[0].text); }));
    add("key back",
        withoutResult(
            [&stage](const Words& words)
            {
                // To add(), "back" in the usage is just a word for one argument, so any word gets
                // this far and has to be checked here.
                if (words[0].text != "back")
                    throw std::runtime_error("The only key is \"back\".");
                stage.pressBack();
            }));
    add("until \"TEXT\" SECONDS",
        withoutResult([this](const Words& words) { _player.until(words[0].text, words[1].seconds()); }));
    add("texts",
        [this](const Words&)
        {
            Json texts = Json::list();
            for (const Player::VisibleText& visibleText : _player.texts())
                texts.push({{"text", visibleText.text}, {"box", boxNumbers(visibleText.box)}});
            return Json{{"texts", texts}};
        });
    add("find \"TEXT\"",
        [this](const Words& words)
        {
            Json found = Json::list();
            for (const Node* const node : _player.findAll(words[0].text))
                found.push(toJson(*node));
            return Json{{"found", found}};
        });
    // Hands over the list and leaves an empty one, so each sound is reported once.
    add("sounds", [this](const Words&) { return Json{{"sounds", std::exchange(_sounds, Json::list())}}; });
    add("tree", [&stage](const Words&) { return Json{{"tree", treeRecord(stage.root())}}; });
    add("tree NAME",
        [&stage](const Words& words)
        {
            const Node* const node = stage.root().find(words[0].text);
            if (!node)
                throw std::runtime_error("No object has the name \"" + words[0].text + "\".");
            return Json{{"tree", treeRecord(*node)}};
        });
    add("quit", withoutResult([this](const Words&) { _isOver = true; }));
}

// Splits the usage just as a typed line is split, so a quoted "TEXT" counts as one argument: "drag
// "TEXT" "TEXT" SECONDS" has three. The usage must not be empty, since its first word becomes the
// name.
void Driver::add(std::string usage, Action action)
{
    const Words words = split(usage);
    _commands.push_back({std::move(usage), words[0].text, words.size() - 1, std::move(action)});
}

Json Driver::answer(const std::string& line)
{
    try
    {
        Json answer{{"ok", true}};
        const Json result = run(split(line));
        for (const auto& [name, value] : result.members())
            answer[name] = value;
        return answer;
    }
    catch (const std::exception& error)
    {
        return {{"ok", false}, {"error", error.what()}};
    }
}

Json Driver::run(const Words& words)
{
    const std::string name = words.empty() ? "" : words[0].text;
    // The count is compared before the action runs, so an action may index its words up to that
    // number without a check. It also separates "tap X Y" from "tap "TEXT"".
    for (const Command& command : _commands)
        if (command.name == name && command.argumentCount == words.size() - 1)
            return command.action({words.begin() + 1, words.end()});
    // A known name with the wrong number of arguments gets only its own usages. An unknown name
    // finds none, so all commands are listed.
    const std::string usages = usagesOf(name);
    throw std::runtime_error(usages.empty() ? "There is no command \"" + name + "\", only: " + usagesOf("")
                                            : "Write it like this: " + usages);
}

std::string Driver::usagesOf(const std::string& name) const
{
    std::string usages;
    for (const Command& command : _commands)
        if (name.empty() || command.name == name)
            usages += (usages.empty() ? "" : ", ") + command.usage;
    return usages;
}
