/*
 * Keeps the daily challenge inside the policy document: a calendar with one element per day, which
 * holds copies of catalogue entries together with the player's results. bringUpToDate() puts the
 * right month in place and recounts its stars; record() then only adds the stars gained, and the
 * medals follow from that sum. A month that ends moves to the past months and comes back if the
 * date does. Elements are handles: setting a value through one changes the document itself.
 */
#include "app/model/ChallengeCalendar.h"

#include "app/model/LMS.h"
#include "stage/data/SplitList.h"

#include <algorithm>

using stage::Json;
using stage::Xml;

namespace
{

constexpr const char* RANKING_KEY = "firebase_key";
constexpr std::size_t MAX_PAST_MONTHS = 12; // few, since the whole document is saved when stars are won

bool isMonthOf(const Xml& calendar, const stage::Date& today)
{
    // The default of -1 keeps a calendar without a month from passing for January, which is 0
    // here.
    return calendar.integer("year") == today.year && calendar.integer("month", -1) == today.month - 1;
}

// Keeps the results of a month's games, and takes everything else about the games from the catalogue.
void renewGames(const Xml& month, const Xml& catalogue)
{
    // Each copy is appended behind the games still to be done, so their order stays. The loop
    // needs children() to be a list of its own, or it would visit the copies too.
    for (Xml& day : month.children("challenge"))
        for (Xml& game : day.children("activity"))
        {
            const Xml entry = catalogue.child("activity", "no", game.attribute("no"));
            // A game that the catalogue lacks becomes a bare element with just its results;
            // keepOnlyResults() relies on that.
            Xml copy = entry ? day.append(entry) : day.append("activity");
            for (const char* name : {"no", "complete", "stars", "score"})
                copy.set(name, game.attribute(name));
            game.remove();
        }
}

// Saves space: nobody asks for more of a past month.
void keepOnlyResults(const Xml& month)
{
    renewGames(month, {});
}

} // namespace

void ChallengeCalendar::bringUpToDate(const stage::Date& today, LMS& learningStore)
{
    if (!coversDate(today))
        changeMonth(today, learningStore);
    recountStars();
    awardMedals(today.day);
    awardRank(today.monthBefore(), learningStore.db());
}

void ChallengeCalendar::changeMonth(const stage::Date& today, LMS& learningStore)
{
    // The sum decides below whether the old month is worth keeping.
    recountStars();
    // Each month has an online ranking of its own, so the key of the player's entry is kept with the month.
    Xml lastMonth = element();
    lastMonth.set(RANKING_KEY, learningStore.db()[RANKING_KEY].text());
    learningStore.setRankingKey({});

    Xml pastMonths = _policy.child(PAST_MONTHS);
    if (!pastMonths)
        pastMonths = _policy.append(PAST_MONTHS);
    auto months = pastMonths.children("calendar");
    const auto continuedMonth =
        std::ranges::find_if(months, [&today](const Xml& month) { return isMonthOf(month, today); });
    if (continuedMonth == months.end())
        beginMonth(today.year, today.month - 1);
    else
    {
        // The old month leaves the document so that element() finds the continued one; the handle
        // still serves to append it below. beginMonth() removes it likewise in the other branch.
        lastMonth.remove();
        // Brings back the catalogue's attributes that keepOnlyResults() dropped.
        renewGames(_policy.append(*continuedMonth), _policy.child("source"));
        continuedMonth->remove();
        learningStore.setRankingKey(continuedMonth->attribute(RANKING_KEY));
    }
    // Saves the ranking key before the calendar: even after a crash, the new month mustn't have the old key.
    learningStore.flush();

    if (lastMonth.integer("stars") > 0)
        pastMonths.append(lastMonth);
    for (const Xml& month : pastMonths.children("calendar")) // earlier editions kept more than the results
        keepOnlyResults(month);
    // One call adds one month at most, so a full list of 12 grows to 13 and loses its first, the
    // one added longest ago.
    if (pastMonths.children().size() > MAX_PAST_MONTHS)
        pastMonths.child("calendar").remove();
}

bool ChallengeCalendar::coversDate(const stage::Date& today) const
{
    return isMonthOf(element(), today);
}

stage::Date ChallengeCalendar::month() const
{
    return {element().integer("year"), element().integer("month") + 1};
}

int ChallengeCalendar::daysUpTo(const stage::Date& today) const
{
    return coversDate(today) ? today.day : static_cast<int>(element().children("challenge").size());
}

// Counts five games for each day, even if addGames() found fewer: 30 days give 30 * 5 * 3 = 450.
int ChallengeCalendar::possibleStars() const
{
    return static_cast<int>(element().children("challenge").size()) * GAMES_PER_DAY * MAX_STARS;
}

void ChallengeCalendar::beginMonth(int year, int month)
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

// The results of these days go with their games; the month's sum of stars stays as it is until
// recountStars().
void ChallengeCalendar::refillDaysAfter(int day)
{
    for (Xml& challenge : element().children("challenge"))
        if (const int challengeDay = challenge.integer("day"); challengeDay > day)
        {
            challenge.removeChildren("activity");
            addGames(challenge, challengeDay);
        }
}

// Day 1 takes the first entry of the curriculum. A day beyond its end stays without games, and
// numbers that the catalogue lacks are skipped.
void ChallengeCalendar::addGames(Xml challenge, int day) const
{
    const auto curriculumDays = _policy.child("curriculum").children("day");
    if (day < 1 || day > static_cast<int>(curriculumDays.size()))
        return;
    for (const std::string& gameNumber : stage::splitList(curriculumDays[day - 1].text()))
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
    const int stars = starsFor(normalScore), gainedStars = stars - entry.integer("stars");
    // Only more stars count: 65 percent after 60 earns two stars again, so even the old score
    // stays. After one star, 90 percent gains two.
    if (!entry || gainedStars <= 0)
        return 0;
    entry.set("stars", stars);
    entry.set("complete", "true");
    entry.set("score", normalScore);
    element().set("stars", element().integer("stars") + gainedStars);
    awardMedals(day + 1);
    return gainedStars;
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

// One run can pass several thresholds, and each medal is then given. Of 450 possible stars, 45
// earn bronze, 180 silver, 338 gold and 405 diamond.
void ChallengeCalendar::awardMedals(int day)
{
    const int possibleStarCount = possibleStars();
    const double wonShare = possibleStarCount > 0 ? element().number("stars") / possibleStarCount : 0;
    for (const auto& [prize, share] : MEDALS)
        if (wonShare >= share && !hasAward(prize, element().integer("year"), element().integer("month")))
            award(prize, day);
}

bool ChallengeCalendar::awardRank(const stage::Date& month, const Json& learningTree)
{
    const Json& rank = learningTree[rankingNameOf(month)];
    // Until the rank is stored nothing happens, so bringUpToDate() can try at each call. For July
    // 2025 the rank is under challenge_2025_7, but the award's month is 6.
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

// LMS::repair() knows the ranks by this prefix, so change both together.
std::string ChallengeCalendar::rankingNameOf(const stage::Date& month)
{
    return "challenge_" + std::to_string(month.year) + "_" + std::to_string(month.month);
}
