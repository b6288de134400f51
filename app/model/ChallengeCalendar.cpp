#include "app/model/ChallengeCalendar.h"

#include "app/model/LMS.h"

#include <algorithm>
#include <sstream>

using stage::Json;
using stage::Xml;

void ChallengeCalendar::bringUpToDate(const stage::Date& today, LMS& learning)
{
    if (!isOf(today))
    {
        // Last month's entry in the online ranking must not receive this month's stars.
        learning.db.erase("firebase_key");
        learning.saveLMS();
        learning.flush(); // before the calendar, which would not clear it again
        layOut(today.year, today.month - 1);
    }
    recountStars();
    awardMedals(today);
    awardLastMonthsRank(learning.db);
}

bool ChallengeCalendar::isOf(const stage::Date& today) const
{
    return element().integer("year") == today.year && element().integer("month", -1) == today.month - 1;
}

int ChallengeCalendar::possibleStars() const
{
    return static_cast<int>(element().children("challenge").size()) * GAMES_PER_DAY * MOST_STARS;
}

void ChallengeCalendar::layOut(int year, int month)
{
    element().remove();
    Xml calendar = _policy.append("calendar");
    calendar.set("year", year);
    calendar.set("month", month);
    for (int day = 1; day <= stage::Date::daysInMonth(year, month + 1); ++day)
    {
        Xml challenge = calendar.append("challenge");
        challenge.set("day", day);
        fill(challenge, day);
    }
}

void ChallengeCalendar::renewAfter(int day)
{
    for (Xml& challenge : element().children("challenge"))
        if (const int ownDay = challenge.integer("day"); ownDay > day)
        {
            challenge.removeChildren("activity");
            fill(challenge, ownDay);
        }
}

void ChallengeCalendar::fill(Xml challenge, int day) const
{
    const auto lines = _policy.child("curriculum").children("day");
    if (day < 1 || day > static_cast<int>(lines.size()))
        return;
    std::istringstream numbers(lines[day - 1].text());
    for (std::string no; std::getline(numbers, no, ',');)
        if (const Xml entry = _policy.child("source").child("activity", "no", no))
        {
            Xml copy = challenge.append(entry);
            copy.set("complete", "false");
            copy.set("stars", 0);
            copy.set("score", 0);
        }
}

void ChallengeCalendar::recountStars()
{
    int stars = 0;
    for (const Xml& challenge : element().children("challenge"))
        for (const Xml& activity : challenge.children("activity"))
            stars += activity.integer("stars");
    element().set("stars", stars);
}

bool ChallengeCalendar::hasAward(const std::string& prize, int year, int month) const
{
    return std::ranges::any_of(_policy.child("badges").children("award"),
                               [&](const Xml& award)
                               {
                                   return award.attribute("prize") == prize && award.integer("year") == year
                                       && award.integer("month") == month;
                               });
}

void ChallengeCalendar::award(const std::string& prize, int day)
{
    Xml award = _policy.child("badges").append("award");
    award.set("year", element().integer("year"));
    award.set("month", element().integer("month"));
    award.set("day", day);
    award.set("prize", prize);
}

void ChallengeCalendar::awardMedals(const stage::Date& today)
{
    const int possible = possibleStars();
    const double ratio = possible > 0 ? element().number("stars") / possible : 0;
    for (const auto& [prize, share] : MEDALS)
        if (ratio >= share && !hasAward(prize, element().integer("year"), element().integer("month")))
            award(prize, today.day);
}

void ChallengeCalendar::awardLastMonthsRank(const Json& learning)
{
    const int thisMonth = element().integer("month");
    const int year = element().integer("year") - (thisMonth == 0);
    const int month = thisMonth == 0 ? 11 : thisMonth - 1;
    const Json& rank = learning["challenge_" + std::to_string(year) + "_" + std::to_string(month + 1)];
    if (!rank.isNumber() || hasAward("challenge", year, month))
        return;

    Xml award = _policy.child("badges").append("award");
    award.set("year", year);
    award.set("month", month);
    award.set("day", 1);
    award.set("prize", "challenge");
    award.set("rank", rank.number());
}
