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

    // Reads the store from that folder, or makes a new one. Until then nothing is kept on the disk.
    void init(stage::Storage storage, const std::string& applicationId, const stage::Xml& policy,
              const stage::Date& today);

    // The record of an activity, or of a category, made when there is none and completed when it lacks
    // something. The next `load` may move it: read it, don't keep it.
    stage::Json& load(const ActivityKey& key);
    stage::Json& load(const std::string& category);

    // Records a finished run and says where it stands among the player's best, see RunResult::place.
    std::optional<int> update(const RunResult& run);
    // A run that has ended, but may still earn more: should nothing more be heard of it, the next start
    // records it as it is. The next update() ends the waiting.
    void keepClosing(const RunResult& run);
    // The run that was recorded last; a score of 0 when there is none.
    RunResult newestRun(const ActivityKey& key, int fullScore);
    // Takes another tree, completed as far as it lacks something, and saves it.
    void replace(stage::Json tree);
    // In the background; see StoredFile.
    void saveLMS();
    void flush();

    // The whole tree, for a backup and for the members of the root. Save after changing it.
    stage::Json db;

private:
    // In a tree that was read, what is missing or can't be takes its default. The log says what can't.
    void complete();
    void recount(const stage::Xml& policy);

    std::optional<stage::StoredFile> _file;
};
