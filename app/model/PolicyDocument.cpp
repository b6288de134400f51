/*
 * Builds the working document from two sources: a fresh copy of the packaged one, in which load()
 * swaps the player's elements for the saved ones. What was saved then passes through repair(),
 * before the calendar is refilled for a changed edition. Xml values act as handles to elements of
 * a tree, so helpers that take a const Xml& still change the document behind it.
 */
#include "app/model/PolicyDocument.h"

#include "app/model/ChallengeCalendar.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"

#include <cmath>

using stage::Xml;

namespace
{

constexpr const char* XML_DECLARATION = "<?xml version=\"1.0\" encoding=\"utf-8\"?>\n";

bool isPolicy(std::string_view text)
{
    // Badges and past months aren't required here, since restoreElement() skips what the saved
    // text lacks.
    const auto document = Xml::parse(text);
    return document && document->name() == "data" && document->child("calendar");
}

void restoreElement(Xml& policy, const Xml& savedPolicy, const char* elementName)
{
    if (const Xml savedElement = savedPolicy.child(elementName))
    {
        // The packaged element has to go first, or the document would hold two of that name.
        // Without a saved element, the packaged one stays.
        policy.child(elementName).remove();
        policy.append(savedElement);
    }
}

// Returns whether an attribute is a whole number from `min` to `max`. Logs the attribute if it isn't.
bool isWholeWithin(const Xml& element, const char* attribute, double min, double max)
{
    // NAN as the fallback fails each comparison below, so a missing attribute counts as invalid.
    const double value = element.number(attribute, NAN);
    if (value >= min && value <= max && value == std::floor(value))
        return true;
    const std::string day = element.parent().attribute("day");
    stage::logLine(std::string(PolicyDocument::FILE_NAME) + ": " + element.name()
                   + (day.empty() ? "" : " of day " + day) + " can't have " + attribute + "=\""
                   + element.attribute(attribute) + "\".");
    return false;
}

bool hasValidMonth(const Xml& element)
{
    constexpr int FIRST_YEAR = 1969; // west of Greenwich, a clock that was reset to 0 shows 1969
    return isWholeWithin(element, "year", FIRST_YEAR, 9999) && isWholeWithin(element, "month", 0, 11);
}

void repairDays(const Xml& calendar)
{
    constexpr double MAX_PERCENT = 10'000; // far above any real score
    int day = 0;
    for (Xml& challenge : calendar.children("challenge"))
    {
        ++day;
        // Days must count up from 1 in the order of the elements: the third challenge must have
        // day 3, and gets it if it doesn't. This comes before the activities, whose log lines name
        // their parent's day.
        if (!isWholeWithin(challenge, "day", day, day))
            challenge.set("day", day);
        for (Xml& game : challenge.children("activity"))
        {
            if (!isWholeWithin(game, "stars", 0, ChallengeCalendar::MAX_STARS))
                game.set("stars", 0);
            if (!isWholeWithin(game, "score", -MAX_PERCENT, MAX_PERCENT))
                game.set("score", 0);
            // Derived from the stars whatever was saved, so that the two can't disagree. The stars
            // must have been repaired by now.
            game.set("complete", game.integer("stars") > 0 ? "true" : "false");
        }
    }
}

} // namespace

Xml PolicyDocument::load(const stage::StoredFile& file, const Xml& packagedPolicy, const stage::Date& today)
{
    // Copies by way of text, so that nothing done below reaches `packagedPolicy`.
    Xml policy = *Xml::parse(packagedPolicy.dump());
    ChallengeCalendar calendar(policy);
    const auto savedText = file.load(isPolicy);
    if (!savedText)
    {
        // The document counts months from 0 and the date from 1: March is 2 here.
        calendar.beginMonth(today.year, today.month - 1);
        return policy;
    }
    const Xml savedPolicy = *Xml::parse(*savedText);
    for (const char* elementName : {"badges", "calendar", ChallengeCalendar::PAST_MONTHS})
        restoreElement(policy, savedPolicy, elementName);
    repair(policy, today);
    // Has to follow repair(), which may just have given the calendar today's month.
    if (savedPolicy.attribute("version") != packagedPolicy.attribute("version") && calendar.coversDate(today))
        calendar.refillDaysAfter(today.day);
    return policy;
}

void PolicyDocument::repair(const Xml& policy, const stage::Date& today)
{
    constexpr double MAX_RANK = 1'000'000;
    for (Xml& award : policy.child("badges").children("award"))
        if (!hasValidMonth(award) || (award.has("rank") && !isWholeWithin(award, "rank", 1, MAX_RANK)))
            award.remove();

    Xml calendar = policy.child("calendar");
    const auto dayCount = static_cast<int>(calendar.children("challenge").size());
    // A calendar with an impossible date is taken for the current month if it has as many days,
    // such as 30 challenges in June.
    if (!hasValidMonth(calendar) && dayCount == stage::Date::daysInMonth(today.year, today.month))
    {
        calendar.set("year", today.year);
        calendar.set("month", today.month - 1);
    }
    repairDays(calendar);
    for (Xml& month : policy.child(ChallengeCalendar::PAST_MONTHS).children("calendar"))
        hasValidMonth(month) ? repairDays(month) : month.remove();
}

void PolicyDocument::save(stage::StoredFile& file, const Xml& policy)
{
    file.save(XML_DECLARATION + policy.dump());
}

std::string PolicyDocument::shownName(const Xml& entry)
{
    const Xml locale = entry.child("locale", "language", stage::Stage::get().language());
    return locale ? locale.attribute("nickname") : entry.attribute("name");
}
