#pragma once

#include "stage/data/Json.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <array>
#include <string>

class LMS;

// The daily challenge of the current month: five activities a day, up to three stars each, and the medals
// that the stars earn. The calendar is kept in the policy document, where months count from 0.
class ChallengeCalendar
{
public:
    static constexpr int GAMES_PER_DAY = 5;
    static constexpr int MAX_STARS = 3;

    // Name of the element that keeps past months in which the player won stars. If the date returns to one of
    // them, for example because the clock was wrong, that month is continued.
    static constexpr const char* PAST_MONTHS = "aside";

    // A medal, and the share of the month's possible stars that earns it.
    struct Medal
    {
        const char* prize;
        double share;
    };
    static constexpr std::array<Medal, 4> MEDALS = {
        {{"bronze", 0.1}, {"silver", 0.4}, {"gold", 0.75}, {"diamond", 0.9}}};

    // Returns the stars for a run. `normalScore` is in percent of the full score.
    static constexpr int starsFor(int normalScore)
    {
        return normalScore < 60 ? 1 : normalScore < 85 ? 2 : MAX_STARS;
    }

    explicit ChallengeCalendar(stage::Xml policy) : _policy(std::move(policy)) {}

    // Call it at each start and on each new day. Begins a new month when it is time, recounts the stars, and
    // gives the medals and the award for last month's rank that are due.
    void bringUpToDate(const stage::Date& today, LMS& learningStore);

    // The name of a month's online ranking, under which the learning store keeps the player's place in it.
    static std::string rankingNameOf(const stage::Date& month);

    stage::Xml element() const { return _policy.child("calendar"); }
    bool coversDate(const stage::Date& today) const;
    // The calendar's month. It may be over; daysUpTo() then counts all its days.
    stage::Date month() const;
    int daysUpTo(const stage::Date& today) const;
    std::string rankingName() const { return rankingNameOf(month()); }
    int possibleStars() const;

    void beginMonth(int year, int month);
    // Refills the days after `day`, counted from 1, from the curriculum.
    void refillDaysAfter(int day);
    void recountStars();

    // Records a run of one of the day's games if it earned more stars than that game had, and gives the
    // medals that are due. `day` counts from 0. Returns how many stars the month has gained.
    int record(int day, const std::string& gameNumber, int normalScore);

    bool hasAward(const std::string& prize, int year, int month) const;
    // Gives the award for the player's rank in a month's ranking, if `learningTree` has that rank and the
    // player has no such award yet. Returns whether it did.
    bool awardRank(const stage::Date& month, const stage::Json& learningTree);

private:
    void changeMonth(const stage::Date& today, LMS& learningStore);
    void award(const std::string& prize, int day);
    // Gives the medals that the stars have earned and the player doesn't hold yet.
    void awardMedals(int day);
    void addGames(stage::Xml challenge, int day) const;

    stage::Xml _policy;
};
