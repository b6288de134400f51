#pragma once

#include "stage/data/Json.h"
#include "stage/net/Http.h"
#include "stage/time/Steps.h"

#include <functional>
#include <string>

// Tools with which developers change the live database by hand. They write there without an account's token,
// so they are no part of the app.
class CloudTools
{
public:
    explicit CloudTools(stage::Steps& owner) : _steps(owner) {}

    void addMessage(const std::string& message);
    // Logs an activity's five highest scores.
    void loadLeaderBoard(const std::string& activity);
    // Adds a score to a ranking, by default as the signed-in player. The month's histogram then counts the
    // score of the last generateWorldBrains() call once more, instead of `score`.
    void saveActivityScore(const std::string& activity, int score, const std::string& nickname,
                           const std::string& uid = {});
    // Adds a test player's score to this month's ranking of the daily challenge.
    void generateWorldBrains();

    void registerUser(const std::string& email, const std::string& password);
    void login(const std::string& email, const std::string& password);
    const stage::Json& user() const { return _user; } // the answer to the last login

private:
    void countScore();

    stage::Steps _steps;
    std::string _histogramMonth;
    int _scoreToCount = 0;
    stage::Json _user;
};
