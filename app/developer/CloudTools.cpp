/*
 * Sends requests to a Firebase backend: a cloud function call, account requests, and reads and
 * writes of leaderboard data. generateWorldBrains() starts a chain: it notes the month and the
 * score to count, saveActivityScore() stores the record, and after a successful reply countScore()
 * reads the matching histogram counter and writes it back raised by one. The later steps run in
 * reply handlers and read the two noted fields there, so these have to be set before the first
 * request goes out.
 */
#include "app/developer/CloudTools.h"

#include "app/ResourceManager.h"
#include "app/controller/FirebaseController.h"
#include "stage/Stage.h"
#include "stage/base/Log.h"

#include <algorithm>

using stage::HttpReply;
using stage::HttpRequest;
using stage::Json;

namespace
{

constexpr int POINTS_PER_BAND = 50;
constexpr const char* FIRST_TEST_USER = "user297";

std::string addressOf(const std::string& node)
{
    // Firebase's REST interface takes a database path as an address for data when it ends in
    // ".json".
    return ResourceManager::getInstance().settings()["databaseAddress"] + "/leaderboard/" + node + ".json";
}

Json credentials(const std::string& email, const std::string& password)
{
    // returnSecureToken asks the identity service to include an ID token and a refresh token in
    // its answer.
    return {{"email", email}, {"password", password}, {"returnSecureToken", true}};
}

} // namespace

void CloudTools::addMessage(const std::string& message)
{
    FirebaseController::getInstance().callFunction(_steps, "addMessage", {{"text", message}},
                                                   [](const HttpReply& reply)
                                                   { stage::logLine(reply.body); });
}

void CloudTools::loadLeaderBoard(const std::string& activity)
{
    constexpr int LOGGED_COUNT = 5;
    const auto logScores = [](const HttpReply& reply)
    {
        std::vector<double> scores;
        for (const auto& [key, record] : reply.json().members())
            scores.push_back(record["score"].number());
        // The ranking arrives as an object of records by key, which has no order by score, so the
        // scores are sorted here, highest first.
        std::ranges::sort(scores, std::greater());
        for (const double score : scores)
            stage::logLine(Json(score).dump());
    };
    FirebaseController::getInstance().readRanking(_steps, activity, LOGGED_COUNT, logScores);
}

void CloudTools::saveActivityScore(const std::string& activity, int score, const std::string& nickname,
                                   const std::string& uid)
{
    const Json record{{"nickname", nickname},
                      {"uid", uid.empty() ? FirebaseController::getInstance().userId() : uid},
                      {"score", score}};
    sendHttp(_steps, {.url = addressOf(activity), .json = record},
             [this](const HttpReply& reply)
             {
                 // A score that couldn't be saved is left out of the histogram.
                 if (reply.isOk())
                     countScore();
             });
}

void CloudTools::countScore()
{
    // The integer division rounds the score down to the start of its band: 55 / 50 * 50 is 50, so
    // 55 is counted in "range_50".
    const std::string bandNode = "bucket_" + _histogramMonth + "/range_"
        + std::to_string(_scoreToCount / POINTS_PER_BAND * POINTS_PER_BAND);
    // The handler keeps its own copy of bandNode, because it can run after countScore() has
    // returned.
    const auto incrementCounter = [this, bandNode](const HttpReply& reply)
    {
        // A band without a record gets a new one that starts at 1. Otherwise the request is
        // replaced by one that raises the band's last record, for example from 7 to 8.
        HttpRequest request{.url = addressOf(bandNode), .json = {{"counter", 1}}};
        const Json counts = reply.json();
        if (counts.size() > 0)
        {
            const auto& [key, record] = counts.members().back();
            // The header makes the server treat the request as a PATCH, which changes the counter
            // and leaves the record's other fields alone.
            request = {.url = addressOf(bandNode + "/" + key),
                       .headers = {{"X-HTTP-Method-Override", "PATCH"}},
                       .json = {{"counter", record["counter"].integer() + 1}}};
        }
        sendHttp(_steps, request, [](const HttpReply& reply) { stage::logLine(reply.body); });
    };
    sendHttp(_steps, {.url = addressOf(bandNode)}, incrementCounter);
}

void CloudTools::generateWorldBrains()
{
    const stage::Date today = stage::Stage::get().date();
    _histogramMonth = std::to_string(today.year) + "_" + std::to_string(today.month);
    _scoreToCount = 55;
    saveActivityScore("challenge_" + _histogramMonth, _scoreToCount,
                      FirebaseController::getInstance().getUniqueNickname(), FIRST_TEST_USER);
}

void CloudTools::registerUser(const std::string& email, const std::string& password)
{
    FirebaseController::getInstance().callIdentity(_steps, "signupNewUser", credentials(email, password),
                                                   [](auto&) {});
}

void CloudTools::login(const std::string& email, const std::string& password)
{
    // user() keeps the previous answer until this reply arrives.
    FirebaseController::getInstance().callIdentity(_steps, "verifyPassword", credentials(email, password),
                                                   [this](const HttpReply& reply) { _user = reply.json(); });
}
