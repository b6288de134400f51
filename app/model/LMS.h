#pragma once

#include "app/model/RunResult.h"
#include "stage/data/Json.h"
#include "stage/data/StoredFile.h"
#include "stage/data/Xml.h"
#include "stage/time/Date.h"

#include <array>
#include <optional>
#include <string>

// The learning store: what the player has achieved in every activity, and the brain performance index (BPI)
// that follows from it, in percent of the activities' full scores. It is one tree of records, saved whole.
class LMS
{
public:
    static constexpr std::array CATEGORIES = {"attention",   "composition", "imagination",     "memory",
                                              "observation", "reasoning",   "spaceperception", "thinking"};
    static constexpr int MAX_SCORES = 10;
    static constexpr int MAX_HISCORES = 5;

    static LMS& getInstance();

    // Loads the store from `storage`, or makes a new one. Until then nothing is saved to disk.
    void init(stage::Storage storage, const std::string& applicationId, const stage::Xml& policy,
              const stage::Date& today);

    const stage::Json& db() const { return _db; }
    // Returns an activity's record, which is created or completed if need be. The next `load` may invalidate
    // the reference.
    const stage::Json& load(const ActivityKey& key) { return recordOf(key); }

    // Records a finished run and returns its place among the player's best scores, see RunResult::place.
    std::optional<int> update(const RunResult& run);
    // Saves a run that has ended, but may still earn more points. If the app ends before update() records it,
    // the next start does.
    void keepUnrecordedRun(const RunResult& run);
    // The run that was recorded last; a score of 0 when there is none.
    RunResult newestRun(const ActivityKey& key, int fullScore);
    // Replaces the tree by the given one, which is repaired and saved.
    void replace(stage::Json tree);
    void setBpi(double bpi) { set("bpi", bpi); }
    // Save what the online services have answered: an activity's uploaded score and, after the first upload,
    // the key of its online entry; the month's uploaded stars; and the rank in a month's ranking.
    void setUploadedScore(const ActivityKey& key, int score, const std::string& entryKey = {});
    void setUploadedStars(double stars) { set("challenge_score", stars); }
    void setRank(const std::string& ranking, int rank) { set(ranking, rank); }
    // Sets the key of the player's entry in the month's ranking; empty when there is none.
    void setRankingKey(const std::string& key);
    void flush();

private:
    stage::Json& recordOf(const ActivityKey& key);
    stage::Json& recordOf(const std::string& category);
    void set(const std::string& member, stage::Json value);
    void save(); // in the background; see StoredFile
    // Repairs a tree that was read: adds what is missing, and resets or removes impossible values.
    void repair();
    void recomputeBpi(const stage::Xml& policy);

    stage::Json _db;
    std::optional<stage::StoredFile> _file;
};
