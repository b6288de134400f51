#pragma once

#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <string>

// What the makers of the app do in the live database by hand. It writes there without an account, so it is
// built for them and for the tests, and is no part of the app that players get.
class CloudTools
{
public:
    explicit CloudTools(stage::Steps& owner) : _steps(owner) {}

    void addMessage(const std::string& message);
    // Logs an activity's five highest scores.
    void loadLeaderBoard(const std::string& activity);
    // Adds a score to a ranking, and counts that of generateWorldBrains() for its month, in bands of 50
    // points that the app's own graphs ignore. Without a uid it is the signed-in player's.
    void saveActivityScore(const std::string& activity, int score, const std::string& nickname,
                           const std::string& uid = {});
    // Puts a first score into this month's ranking of the daily challenge.
    void generateWorldBrains();

    void registerUser(const std::string& email, const std::string& password);
    void login(const std::string& email, const std::string& password);
    const stage::Json& user() const { return _user; } // the answer to the last login

private:
    void countScore();

    stage::Steps _steps;
    std::string _baseMonth;
    int _currScore = 0;
    stage::Json _user;
};
