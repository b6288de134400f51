/*
 * Sends the player's scores to the cloud and fetches the distribution of scores. upload() compares
 * the newest recorded score with the one that LMS holds as uploaded, inserts or updates an entry,
 * and on success stores the result in LMS and calls itself again, until there is nothing better to
 * send. The set of running uploads keeps an activity to one request at a time.
 */
#include "app/controller/ScoreService.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/LMS.h"
#include "stage/Stage.h"

using stage::HttpReply;
using stage::Json;

void ScoreService::upload(const ActivityKey& key)
{
    FirebaseController& cloud = FirebaseController::getInstance();
    const Json& record = LMS::getInstance().load(key);
    const auto& recentScores = record["recentScores"].items();
    if (isUploading(key) || recentScores.empty() || !AppState::get().isNetworkAvailable()
        || !cloud.isLoggedIn())
        return;

    const int score = recentScores.back().integer(), oldScore = record["activity_score"].integer();
    const std::string entryKey = record["firebase_key"].text();
    const bool isNewEntry = entryKey.empty();
    // An update has to name the score it replaces, so a record without one isn't sent. With 50
    // uploaded, a newest score of 50 or 40 stops here, while 70 goes out as oldScore 50 and
    // newScore 70.
    if (!isNewEntry && (!record.has("activity_score") || score <= oldScore))
        return;
    stage::HttpFields query = {
        {"activity", key.activity}, {"nickname", cloud.nickname()}, {"uid", cloud.userId()}};
    if (isNewEntry)
        query.push_back({"score", std::to_string(score)});
    else
        query.insert(
            query.end(),
            {{"key", entryKey}, {"oldScore", std::to_string(oldScore)}, {"newScore", std::to_string(score)}});

    // The stage's own steps wait for the reply, since the result page may be gone by then. If the upload
    // fails, the next run's result page tries again.
    _uploadingActivities.insert(key.activity);
    cloud.callFunction(stage::Stage::get().steps(),
                       isNewEntry ? "insertActivityScore" : "updateActivityScore", std::move(query),
                       [this, key, score, isNewEntry](const HttpReply& reply)
                       {
                           // Must come before the early return and before the new upload() call,
                           // which would otherwise find the activity still busy and do nothing.
                           _uploadingActivities.erase(key.activity);
                           // An update's answer is left null, so the score that was sent is
                           // recorded; an insert's reply may bring a score of its own.
                           const Json answer = isNewEntry ? reply.json() : Json();
                           const std::string newEntryKey = answer["key"].text();
                           if (!reply.isOk() || !reply.content || (isNewEntry && newEntryKey.empty()))
                               return;
                           LMS::getInstance().setUploadedScore(key, answer["score"].integer(score),
                                                               newEntryKey);
                           upload(key);
                       });
}

void ScoreService::readHistogram(stage::Steps& owner, const ActivityKey& key, std::function<void()> done)
{
    if (!AppState::get().isNetworkAvailable())
        return;
    FirebaseController::getInstance().readNode(owner, "bucket_" + key.activity,
                                               [this, key, done = std::move(done)](const HttpReply& reply)
                                               {
                                                   if (!reply.isOk() || !reply.content)
                                                       return;
                                                   // Replaced only by a good reply, so the last
                                                   // histogram stays when a read fails.
                                                   _histograms[key.activity] = *reply.content;
                                                   done();
                                               });
}
