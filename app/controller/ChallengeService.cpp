#include "app/controller/ChallengeService.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/LMS.h"
#include "app/model/Ranking.h"
#include "stage/Stage.h"

#include <algorithm>

using stage::Date;
using stage::HttpReply;
using stage::Json;
using stage::Stage;

namespace
{

// Returns whether the stars seem to be last month's: the first day of a month brings MAX_STARS_A_DAY at most.
bool areLastMonths(int stars)
{
    constexpr int MAX_STARS_A_DAY = ChallengeCalendar::GAMES_PER_DAY * ChallengeCalendar::MAX_STARS;
    const Date today = Stage::get().date();
    return today.day == 1 && stars > MAX_STARS_A_DAY && ChallengeCalendar(AppState::get().policy).isOf(today);
}

} // namespace

void ChallengeService::upload(int oldStars, int newStars)
{
    stage::Steps& steps = Stage::get().steps();
    if (_isUploading) // waits for the answer: it may bring the key for the next request
    {
        steps.when([this] { return !_isUploading; },
                   [this, oldStars, newStars] { upload(oldStars, newStars); });
        return;
    }
    FirebaseController& cloud = FirebaseController::getInstance();
    if (!AppState::get().isNetworkAvailable() || !cloud.isLoggedIn())
        return;

    const std::string key = LMS::getInstance().db()["firebase_key"].text();
    const bool isNew = key.empty();
    const Date calendarMonth = ChallengeCalendar(AppState::get().policy).month();
    const Date month = !isNew && areLastMonths(newStars) ? calendarMonth.monthBefore() : calendarMonth;
    stage::HttpFields query = {{"year", std::to_string(month.year)},
                               {"month", std::to_string(month.month)},
                               {"nickname", cloud.nickname()},
                               {"uid", cloud.userId()}};
    if (isNew)
        query.push_back({"score", std::to_string(newStars)});
    else
        query.insert(
            query.end(),
            {{"key", key}, {"oldScore", std::to_string(oldStars)}, {"newScore", std::to_string(newStars)}});

    _isUploading = true;
    cloud.callFunction(steps, isNew ? "insertChallengeScore" : "updateChallengeScore", std::move(query),
                       [this, isNew](const HttpReply& reply)
                       {
                           _isUploading = false;
                           const Json& answer = reply.json();
                           if (!reply.isOk() || !answer.isRecord())
                               return;
                           LMS& learning = LMS::getInstance();
                           if (isNew)
                               learning.setRankingKey(answer["key"].text());
                           learning.setUploadedStars(answer["score"].number());
                       });
}

void ChallengeService::findLastMonthsRank(stage::Steps& owner, std::function<void()> awarded)
{
    const Date month = Stage::get().date().monthBefore();
    const std::string ranking = ChallengeCalendar::rankingOf(month);
    FirebaseController& cloud = FirebaseController::getInstance();
    if (LMS::getInstance().db().has(ranking) || !AppState::get().isNetworkAvailable() || !cloud.isLoggedIn())
        return;

    const auto saveRank = [&cloud, month, ranking, awarded](const HttpReply& reply)
    {
        const auto players = rankPlayers(reply.json(), cloud.userId());
        const auto me = std::ranges::find_if(players, &RankedPlayer::isMe);
        if (!reply.isOk() || me == players.end())
            return;
        LMS& learning = LMS::getInstance();
        learning.setRank(ranking, me->rank);
        if (ChallengeCalendar(AppState::get().policy).awardRank(month, learning.db()))
            awarded();
    };
    cloud.readRanking(owner, ranking, FirebaseController::LEADERBOARD_LIMIT, saveRank);
}
