/*
 * Sends the player's stars to the online ranking and fetches last month's rank. The local store
 * links the two calls to the server: it keeps the key of the ranking entry, the stars uploaded and
 * the ranks found. Uploads go out one at a time, guarded by _isUploading, because the first reply
 * brings the key that later uploads need.
 */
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
bool areFromLastMonth(int stars)
{
    constexpr int MAX_STARS_A_DAY = ChallengeCalendar::GAMES_PER_DAY * ChallengeCalendar::MAX_STARS;
    const Date today = Stage::get().date();
    // Strictly more than a day's maximum: a total equal to it could have been won today and counts
    // for this month.
    return today.day == 1 && stars > MAX_STARS_A_DAY
        && ChallengeCalendar(AppState::get().policy).coversDate(today);
}

} // namespace

void ChallengeService::upload(int oldStars, int newStars)
{
    stage::Steps& steps = Stage::get().steps();
    if (_isUploading) // waits for the reply, which may bring the key of the player's ranking entry
    {
        // The repeated call passes the same test again, so several waiting uploads still go out
        // one after another.
        steps.when([this] { return !_isUploading; },
                   [this, oldStars, newStars] { upload(oldStars, newStars); });
        return;
    }
    FirebaseController& cloud = FirebaseController::getInstance();
    if (!AppState::get().isNetworkAvailable() || !cloud.isLoggedIn())
        return;

    const std::string entryKey = LMS::getInstance().db()["firebase_key"].text();
    const bool isNewEntry = entryKey.empty();
    const Date calendarMonth = ChallengeCalendar(AppState::get().policy).month();
    // Only an existing entry can be moved to the month before; a first upload goes to the
    // calendar's month.
    const Date month =
        !isNewEntry && areFromLastMonth(newStars) ? calendarMonth.monthBefore() : calendarMonth;
    stage::HttpFields query = {{"year", std::to_string(month.year)},
                               {"month", std::to_string(month.month)},
                               {"nickname", cloud.nickname()},
                               {"uid", cloud.userId()}};
    if (isNewEntry)
        query.push_back({"score", std::to_string(newStars)});
    else
        query.insert(query.end(),
                     {{"key", entryKey},
                      {"oldScore", std::to_string(oldStars)},
                      {"newScore", std::to_string(newStars)}});

    // Set before the call, so that a reply clears it even if it comes at once.
    _isUploading = true;
    cloud.callFunction(steps, isNewEntry ? "insertChallengeScore" : "updateChallengeScore", std::move(query),
                       [this, isNewEntry](const HttpReply& reply)
                       {
                           // Cleared before the reply is checked; otherwise a failed upload would
                           // block all later ones.
                           _isUploading = false;
                           const Json& answer = reply.json();
                           if (!reply.isOk() || !answer.isRecord())
                               return;
                           LMS& learningStore = LMS::getInstance();
                           // With the key stored, the next upload updates this entry and doesn't
                           // insert another.
                           if (isNewEntry)
                               learningStore.setRankingKey(answer["key"].text());
                           learningStore.setUploadedStars(answer["score"].number());
                       });
}

void ChallengeService::findLastMonthsRank(stage::Steps& owner, std::function<void()> onAward)
{
    const Date month = Stage::get().date().monthBefore();
    // The month and name are fixed now and captured, so a reply that arrives after midnight is
    // still stored under the month asked for.
    const std::string rankingName = ChallengeCalendar::rankingNameOf(month);
    FirebaseController& cloud = FirebaseController::getInstance();
    if (LMS::getInstance().db().has(rankingName) || !AppState::get().isNetworkAvailable()
        || !cloud.isLoggedIn())
        return;

    const auto saveRank = [&cloud, month, rankingName, onAward](const HttpReply& reply)
    {
        const auto players = rankPlayers(reply.json(), cloud.userId());
        const auto me = std::ranges::find_if(players, &RankedPlayer::isMe);
        // Nothing is stored when the request fails or the player isn't among the entries read, so
        // a later call asks again.
        if (!reply.isOk() || me == players.end())
            return;
        LMS& learningStore = LMS::getInstance();
        // Stored before awardRank(), which gets the same store to work on. Once the name is there,
        // the check at the top stops further requests.
        learningStore.setRank(rankingName, me->rank);
        if (ChallengeCalendar(AppState::get().policy).awardRank(month, learningStore.db()))
            onAward();
    };
    cloud.readRanking(owner, rankingName, FirebaseController::LEADERBOARD_LIMIT, saveRank);
}
