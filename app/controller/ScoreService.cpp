#include "app/controller/ScoreService.h"

#include "app/AppState.h"
#include "app/controller/FirebaseController.h"
#include "app/model/LMS.h"
#include "stage/Stage.h"

using stage::HttpReply;
using stage::Json;

void ScoreService::upload(const ActivityKey& key)
{
    const Json& record = LMS::getInstance().load(key);
    const auto& recentScores = record["recentScores"].items();
    if (isUploading(key) || recentScores.empty())
        return;
    const int score = recentScores.back().integer();
    if (record["firebase_key"].text().empty())
        insert(key, score);
    else if (record.has("activity_score") && score > record["activity_score"].integer())
        update(key, score);
}

void ScoreService::insert(const ActivityKey& key, int score)
{
    send(key, "insertActivityScore", {{"score", std::to_string(score)}},
         [key, score](const Json& answer)
         {
             const std::string ownKey = answer["key"].text();
             if (ownKey.empty())
                 return false;
             Json& record = LMS::getInstance().load(key);
             record["firebase_key"] = ownKey;
             record["activity_score"] = answer["score"].integer(score);
             return true;
         });
}

void ScoreService::update(const ActivityKey& key, int score)
{
    const Json& record = LMS::getInstance().load(key);
    send(key, "updateActivityScore",
         {{"key", record["firebase_key"].text()},
          {"oldScore", std::to_string(record["activity_score"].integer())},
          {"newScore", std::to_string(score)}},
         [key, score](const Json&)
         {
             LMS::getInstance().load(key)["activity_score"] = score;
             return true;
         });
}

void ScoreService::send(const ActivityKey& key, const std::string& function, stage::HttpFields query,
                        std::function<bool(const Json&)> take)
{
    FirebaseController& cloud = FirebaseController::getInstance();
    query.insert(query.end(),
                 {{"activity", key.activity}, {"nickname", cloud.nickname()}, {"uid", cloud.userId()}});
    if (!AppState::get().isNetworkAvailable() || !cloud.isLoggedIn())
        return;

    _uploading.insert(key.activity);
    cloud.callFunction(stage::Stage::get().steps(), function, std::move(query),
                       [this, key, take = std::move(take)](const HttpReply& reply)
                       {
                           _uploading.erase(key.activity);
                           if (!reply.isOk() || !reply.content || !take(*reply.content))
                               return;
                           LMS::getInstance().saveLMS();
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
                                                   _histograms[key.activity] = *reply.content;
                                                   done();
                                               });
}
