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

    // What share of the month's possible stars earns a medal.
    struct Medal
    {
        const char* prize;
        double share;
    };
    static constexpr std::array<Medal, 4> MEDALS = {
        {{"bronze", 0.1}, {"silver", 0.4}, {"gold", 0.75}, {"diamond", 0.9}}};

    explicit ChallengeCalendar(stage::Xml policy) : _policy(std::move(policy)) {}

    // At every start: a new month, the month's stars, and the awards they and the learning store call for.
    void bringUpToDate(const stage::Date& today, LMS& learning);

    stage::Xml element() const { return _policy.child("calendar"); }
    bool isOf(const stage::Date& today) const;
    int possibleStars() const;

    void layOut(int year, int month);
    // Takes the days after that one anew from the curriculum.
    void renewAfter(int day);
    void recountStars();

    bool hasAward(const std::string& prize, int year, int month) const;
    void award(const std::string& prize, int day);
    // The medals that the stars have earned and the player doesn't hold yet.
    void awardMedals(const stage::Date& today);

private:
    // The place in last month's ranking, once the learning store knows it.
    void awardLastMonthsRank(const stage::Json& learning);
    void fill(stage::Xml challenge, int day) const;

    stage::Xml _policy;
};
