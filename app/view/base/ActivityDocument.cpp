/*
 * Reads an activity's names, captions, score and levels from its XML on request, keeping no parsed
 * results. Texts fall back from the player's language to a default, and a level's number is fitted
 * to the levels there are. level() parses what levelElement() finds, and LevelData then logs a
 * missing key together with the level's name.
 */
#include "app/view/base/ActivityDocument.h"

#include "stage/Stage.h"
#include "stage/base/Log.h"
#include "stage/data/NumberText.h"

#include <algorithm>

using stage::Json;
using stage::Stage;
using stage::Xml;

int ActivityDocument::fullScore() const
{
    return stage::wholeNumber(stage::readNumber(xml.child("fullscore").text()).value_or(0));
}

std::string ActivityDocument::translated(const char* attribute) const
{
    const Xml activity = xml.child("activity");
    // The choice is between whole elements: a locale that lacks the attribute doesn't fall back to
    // the activity's.
    const Xml locale = activity.child("locale", "language", Stage::get().language());
    return (locale ? locale : activity).attribute(attribute);
}

std::vector<std::string> ActivityDocument::captions() const
{
    Xml instruction = xml.child("instruction", "language", Stage::get().language());
    if (!instruction)
        instruction = xml.child("instruction", "language", "en-US");
    std::vector<std::string> captions;
    // Some documents have one `instruction` for each caption, without a language.
    for (const Xml& line : instruction ? instruction.children("message") : xml.children("instruction"))
        captions.push_back(line.text());
    return captions;
}

Xml ActivityDocument::levelElement(int level) const
{
    // Of 5 elements, level 9 gives the fifth and level 0 the first. The list mustn't be empty, as
    // clamp() needs an upper bound of at least 1.
    const auto pick = [level](const std::vector<Xml>& elements)
    { return elements[std::clamp(level, 1, static_cast<int>(elements.size())) - 1]; };

    if (const auto levels = xml.children("level"); !levels.empty())
        return pick(levels);
    const auto groups = xml.children("levels");
    const auto variants = groups.empty() ? groups : pick(groups).children("level");
    // A _variant of 7 picks index 1 of 3 variants, but index 3 of 4.
    if (!variants.empty())
        return variants[_variant % variants.size()];
    stage::logLine(nickname() + " has no level " + std::to_string(level) + " in its data document.");
    return {};
}

LevelData ActivityDocument::level(int level) const
{
    const std::string name = "level " + std::to_string(level) + " of " + nickname();
    const auto data = Json::parse(levelElement(level).text());
    if (!data)
        stage::logLine("The data of " + name + " can't be read.");
    return {data.value_or(Json::record()), name};
}

const Json& LevelData::operator[](const char* key) const&
{
    if (!json.has(key))
        stage::logLine("There is no \"" + std::string(key) + "\" in the data of " + _name + ".");
    return json[key];
}
