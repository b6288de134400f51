#include "app/model/ChallengeCalendar.h"

#include "app/model/LMS.h"
#include "stage/data/SplitList.h"

#include <algorithm>

using stage::Json;
using stage::Xml;

namespace
{

constexpr const char* RANKING_KEY = "firebase_key";
constexpr std::size_t MAX_MONTHS_ASIDE = 12; // few, since the whole document is saved when stars are won

bool isMonthOf(const Xml& calendar, const stage::Date& today)
{
    return calendar.integer("year") == today.year && calendar.integer("month", -1) == today.month - 1;
}

// Replaces each game of the month by its results and its entry in the catalogue. Without a catalogue only the
// results stay, which saves room.
void renewGames(const Xml& month, const Xml& catalogue = {})
{
    for (Xml& day : month.children("challenge"))
        for (Xml& game : day.children("activity"))
        {
            const Xml entry = catalogue.child("activity", "no", game.attribute("no"));
            Xml copy = entry ? day.append(entry) : day.append("activity");
            for (const char* name : {"no", "complete", "stars", "score"})
                copy.set(name, game.attribute(name));
            game.remove();
        }
}

} // namespace

void ChallengeCalendar::bringUpToDate(const stage::Date& today, LMS& learning)
{
    if (!isOf(today))
        changeMonth(today, learning);
    recountStars();
    awardMedals(today.day);
    awardRank(today.monthBefore(), learning.db());
}

void ChallengeCalendar::changeMonth(const stage::Date& today, LMS& learning)
{
    recountStars();
    // Each month has an online ranking of its own, so the key of the player's entry is kept with the month.
    Xml lastMonth = element();
    lastMonth.set(RANKING_KEY, learning.db()[RANKING_KEY].text());
    learning.setRankingKey({});

    Xml aside = _policy.child(ASIDE);
    if (!aside)
        aside = _policy.append(ASIDE);
    auto months = aside.children("calendar");
    const auto asideMonth =
        std::ranges::find_if(months, [&today](const Xml& month) { return isMonthOf(month, today); });
    if (asideMonth == months.end())
        layOut(today.year, today.month - 1);
    else
    {
        lastMonth.remove();
        renewGames(_policy.append(*asideMonth), _policy.child("source"));
        asideMonth->remove();
        learning.setRankingKey(asideMonth->attribute(RANKING_KEY));
    }
    learning.flush(); // before the calendar is saved, or a crash could give the old key to the new month

    if (lastMonth.integer("stars") > 0)
        aside.append(lastMonth);
    for (const Xml& month : aside.children("calendar")) // earlier editions put months there in full
        renewGames(month);
    if (aside.children().size() > MAX_MONTHS_ASIDE)
        aside.child("calendar").remove();
}

bool ChallengeCalendar::isOf(const stage::Date& today) const
{
    return isMonthOf(element(), today);
}

stage::Date ChallengeCalendar::month() const
{
    return {element().integer("year"), element().integer("month") + 1};
}

int ChallengeCalendar::daysUpTo(const stage::Date& today) const
{
    return isOf(today) ? today.day : static_cast<int>(element().children("challenge").size());
}

int ChallengeCalendar::possibleStars() const
{
    return static_cast<int>(element().children("challenge").size()) * GAMES_PER_DAY * MAX_STARS;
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
        addGames(challenge, day);
    }
}

void ChallengeCalendar::renewAfter(int day)
{
    for (Xml& challenge : element().children("challenge"))
        if (const int ownDay = challenge.integer("day"); ownDay > day)
        {
            challenge.removeChildren("activity");
            addGames(challenge, ownDay);
        }
}

void ChallengeCalendar::addGames(Xml challenge, int day) const
{
    const auto lines = _policy.child("curriculum").children("day");
    if (day < 1 || day > static_cast<int>(lines.size()))
        return;
    for (const std::string& gameNumber : stage::splitList(lines[day - 1].text()))
        if (const Xml entry = _policy.child("source").child("activity", "no", gameNumber))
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

int ChallengeCalendar::record(int day, const std::string& gameNumber, int normalScore)
{
    const auto challenges = element().children("challenge");
    if (day < 0 || day >= static_cast<int>(challenges.size()))
        return 0;
    Xml entry = challenges[day].child("activity", "no", gameNumber);
    const int stars = starsFor(normalScore), gain = stars - entry.integer("stars");
    if (!entry || gain <= 0)
        return 0;
    entry.set("stars", stars);
    entry.set("complete", "true");
    entry.set("score", normalScore);
    element().set("stars", element().integer("stars") + gain);
    awardMedals(day + 1);
    return gain;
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

void ChallengeCalendar::awardMedals(int day)
{
    const int possible = possibleStars();
    const double ratio = possible > 0 ? element().number("stars") / possible : 0;
    for (const auto& [prize, share] : MEDALS)
        if (ratio >= share && !hasAward(prize, element().integer("year"), element().integer("month")))
            award(prize, day);
}

bool ChallengeCalendar::awardRank(const stage::Date& month, const Json& learning)
{
    const Json& rank = learning[rankingOf(month)];
    if (!rank.isNumber() || hasAward("challenge", month.year, month.month - 1))
        return false;

    Xml award = _policy.child("badges").append("award");
    award.set("year", month.year);
    award.set("month", month.month - 1);
    award.set("day", 1);
    award.set("prize", "challenge");
    award.set("rank", rank.number());
    return true;
}

std::string ChallengeCalendar::rankingOf(const stage::Date& month)
{
    return "challenge_" + std::to_string(month.year) + "_" + std::to_string(month.month);
}
