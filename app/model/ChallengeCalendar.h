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
    static constexpr int MAX_STARS = 3;

    // Element for the last other months that had stars. Should the date return to one of them, as after a
    // wrong clock, it is taken up again.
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
        return normalScore < 60 ? 1 : normalScore < 85 ? 2 : MAX_STARS;
    }

    explicit ChallengeCalendar(stage::Xml policy) : _policy(std::move(policy)) {}

    // Call it every day. Begins a new month, recounts the stars, and gives the awards that they and the
    // learning store call for.
    void bringUpToDate(const stage::Date& today, LMS& learning);

    // The name of a month's online ranking, under which the learning store keeps the player's place in it.
    static std::string rankingOf(const stage::Date& month);

    stage::Xml element() const { return _policy.child("calendar"); }
    bool isOf(const stage::Date& today) const;
    // The calendar's month. It may be over until home is shown again; daysUpTo() then counts all its days.
    stage::Date month() const;
    int daysUpTo(const stage::Date& today) const;
    std::string ranking() const { return rankingOf(month()); }
    int possibleStars() const;

    void layOut(int year, int month);
    // Refills the days after `day` from the curriculum.
    void renewAfter(int day);
    void recountStars();

    // Records a run of one of the day's games (days from 0) if it earned more stars than that game had, and
    // gives the medals that follow. Returns how many stars the month has gained.
    int record(int day, const std::string& no, int normalScore);

    bool hasAward(const std::string& prize, int year, int month) const;
    // Awards the place in a month's ranking, if the learning store knows it. False when there is nothing new.
    bool awardRank(const stage::Date& month, const stage::Json& learning);

private:
    void changeMonth(const stage::Date& today, LMS& learning);
    void award(const std::string& prize, int day);
    // Gives the medals that the stars have earned and the player doesn't hold yet.
    void awardMedals(int day);
    void fill(stage::Xml challenge, int day) const;

    stage::Xml _policy;
};
