#pragma once

#include "stage/data/Json.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <array>
#include <string>

class LMS;

// The daily challenge of the current month: five activities a day, up to three stars each, and the medals
// that the stars earn. It lives in the policy document; months count from 0 there.
class ChallengeCalendar
{
public:
    static constexpr int GAMES_PER_DAY = 5;
    static constexpr int MOST_STARS = 3;

    // Holds the last other months with stars. A clock that was wrong, or turned ahead, must not cost them: a
    // month is taken up again when the date returns to it.
    static constexpr const char* ASIDE = "aside";

    // What share of the month's possible stars earns a medal.
    struct Medal
    {
        const char* prize;
        double share;
    };
    static constexpr std::array<Medal, 4> MEDALS = {
        {{"bronze", 0.1}, {"silver", 0.4}, {"gold", 0.75}, {"diamond", 0.9}}};

    // For a run's score in percent of the full score.
    static constexpr int starsFor(int normalScore)
    {
        return normalScore < 60 ? 1 : normalScore < 85 ? 2 : MOST_STARS;
    }

    explicit ChallengeCalendar(stage::Xml policy) : _policy(std::move(policy)) {}

    // On every day that the app sees: a new month, the month's stars, and the awards they and the learning
    // store call for.
    void bringUpToDate(const stage::Date& today, LMS& learning);

    // The name of a month's online ranking, under which the learning store keeps the player's place in it.
    static std::string rankingOf(const stage::Date& month);

    stage::Xml element() const { return _policy.child("calendar"); }
    bool isOf(const stage::Date& today) const;
    // Over the month's end the app keeps its month until home is shown again. All its days have come then.
    stage::Date month() const;
    int daysUpTo(const stage::Date& today) const;
    std::string ranking() const { return rankingOf(month()); }
    int possibleStars() const;

    void layOut(int year, int month);
    // Takes the days after that one anew from the curriculum.
    void renewAfter(int day);
    void recountStars();

    // Takes up a run of that day's game (days from 0) if it earned more stars than the day holds, with the
    // medals that follow. Returns how many stars the month has gained.
    int record(int day, const std::string& no, int normalScore);

    bool hasAward(const std::string& prize, int year, int month) const;
    // For the place in a month's ranking, if the learning store knows it. False when there is nothing new.
    bool awardRank(const stage::Date& month, const stage::Json& learning);

private:
    void changeMonth(const stage::Date& today, LMS& learning);
    void award(const std::string& prize, int day);
    // The medals that the stars have earned and the player doesn't hold yet.
    void awardMedals(int day);
    void fill(stage::Xml challenge, int day) const;

    stage::Xml _policy;
};
