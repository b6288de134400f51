/*
 * Keeps the player's results as one tree, _db, and hands the whole tree to _file when it changes.
 * init() loads and repairs a saved tree or makes a new one, and records a run that
 * keepUnrecordedRun() left behind. Afterwards, update() and the other methods that need an
 * activity's record get it from recordOf(), which first creates or repairs it, so that the
 * arithmetic can rely on its numbers and lists. Damage is handled in two steps: isValid() refuses
 * a text without a single category, and repair() resets or removes single values.
 */
#include "app/model/LMS.h"

#include "app/model/Numbers.h"
#include "stage/base/Log.h"
#include "stage/data/KeyValueStore.h"

#include <algorithm>
#include <functional>

using stage::Json;

namespace
{

constexpr const char* FILE_NAME = "LMS.data";
constexpr const char* UNRECORDED_RUN = "closingRun";
constexpr const char* UPLOADED_SCORE = "activity_score";

// A text that can't be parsed becomes an empty tree and fails as well; init() relies on this when
// it parses the accepted text again without a check. One category is enough, since repair() adds
// the others.
bool isValid(std::string_view text)
{
    const Json tree = Json::parse(text).value_or(Json{});
    return std::ranges::any_of(LMS::CATEGORIES,
                               [&tree](const char* category) { return tree[category].isRecord(); });
}

void increase(Json& record, const char* member, double amount)
{
    record[member] = record[member].number() + amount;
}

// The valid range of a stored number. No player comes near `max`.
struct Range
{
    double min, max;
    bool holds(const Json& value) const
    {
        // A value that is not a number at all, NaN included, fails these comparisons and counts as
        // impossible.
        return value.isNumber() && value.number() >= min && value.number() <= max;
    }
};
constexpr Range RUN_COUNT_RANGE{0, 1e7}, SCORE_RANGE{-1e6, 1e6}, PERCENT_RANGE{-1e4, 1e4}, RANK_RANGE{1, 1e6};

void logImpossible(const std::string& path, const Json& value)
{
    stage::logLine(std::string(FILE_NAME) + ": " + path + " can't be " + value.dump() + ".");
}

// The repair...() functions replace what is missing or impossible, and return whether the store has to be
// saved. For the log, `path` says where the record is: "attention.RarozUzi.".
bool repairRecord(Json& record)
{
    if (record.isRecord())
        return false;
    record = Json::record();
    return true;
}

// A missing number gets its default silently; one that is there but impossible is logged first,
// before the assignment overwrites what `value` refers to.
bool repairNumber(Json& record, const std::string& path, const char* member, Range range, double defaultValue)
{
    const Json& value = std::as_const(record)[member];
    if (range.holds(value))
        return false;
    if (!value.isNull())
        logImpossible(path + member, value);
    record[member] = defaultValue;
    return true;
}

// Resets both the number of runs and their total score if one is impossible: the mean needs both.
bool repairTotal(Json& record, const std::string& path, Range scoreRange)
{
    // The valid total grows with the number of runs: 10 runs of at most 10,000 percent allow up to
    // 100,000, and without runs only 0 is valid. If the number of runs itself was impossible, the
    // total isn't checked but reset with it.
    const double runCount = std::as_const(record)["noRuns"].number();
    if (!repairNumber(record, path, "noRuns", RUN_COUNT_RANGE, 0)
        && !repairNumber(record, path, "totalScore", {scoreRange.min * runCount, scoreRange.max * runCount},
                         0))
        return false;
    record["noRuns"] = 0;
    record["totalScore"] = 0;
    return true;
}

bool repairScores(Json& record, const std::string& path, const char* member, const Json& defaultValue)
{
    const auto isImpossible = [&](const Json& score)
    {
        if (SCORE_RANGE.holds(score))
            return false;
        logImpossible(path + member, score);
        return true;
    };
    const Json& scores = std::as_const(record)[member];
    // A list loses only its impossible scores; anything else is replaced as a whole.
    if (scores.isList())
        return std::erase_if(record[member].items(), isImpossible) > 0;
    if (!scores.isNull())
        logImpossible(path + member, scores);
    record[member] = defaultValue;
    return true;
}

bool repairCategory(Json& category, const std::string& path)
{
    // The results are joined with |= instead of ||, which would skip the remaining repairs after
    // the first change.
    bool wasChanged = repairRecord(category);
    for (const char* member : {"bpi", "oldBpi"})
        wasChanged |= repairNumber(category, path, member, PERCENT_RANGE, 0);
    wasChanged |= repairTotal(category, path, PERCENT_RANGE);
    return wasChanged;
}

bool repairActivity(Json& activity, const std::string& path)
{
    bool wasChanged = repairRecord(activity);
    wasChanged |= repairTotal(activity, path, SCORE_RANGE);
    wasChanged |= repairScores(activity, path, "recentScores", Json::list());
    wasChanged |= repairScores(activity, path, "highScores", Json::list({0, 0, 0, 0, 0}));
    if (activity["highScores"].size() == 0) // addHighScore() inserts only before another score
        activity["highScores"].push(0);
    // Places count from 0, so the default of MAX_HISCORES means that the last run isn't among the
    // best.
    wasChanged |= repairNumber(activity, path, "highlight", {0, 1e6}, LMS::MAX_HISCORES);
    // Needs the repaired high scores, since the best of them is the default. Without an uploaded
    // score, none is made up.
    if (activity.has(UPLOADED_SCORE)) // a stored score that is too high would prevent uploads
        wasChanged |=
            repairNumber(activity, path, UPLOADED_SCORE, SCORE_RANGE, activity["highScores"][0].number());
    return wasChanged;
}

// The newest score is at the end, where newestRun() reads it; an eleventh pushes out the oldest.
void addRecentScore(Json& activity, double score)
{
    auto& scores = activity["recentScores"].items();
    scores.push_back(score);
    if (scores.size() > LMS::MAX_SCORES)
        scores.erase(scores.begin());
}

// Inserts a score before equal ones. Returns its place if it is among the best.
std::optional<int> addHighScore(Json& activity, double score)
{
    // The scores run from best to worst. A 70 added to 90, 70, 50, 0, 0 gets place 1 and gives 90,
    // 70, 70, 50, 0, as the sixth score drops out.
    auto& scores = activity["highScores"].items();
    const auto place =
        std::ranges::find_if(scores, [score](const Json& highScore) { return score >= highScore.number(); });
    const bool isHighScore = place != scores.end();
    // The index is taken before insert(), which may invalidate `place`.
    const int index = isHighScore ? static_cast<int>(place - scores.begin()) : LMS::MAX_HISCORES;
    activity["highlight"] = index;
    if (isHighScore)
        scores.insert(place, score);
    if (scores.size() > LMS::MAX_HISCORES)
        scores.pop_back();
    return isHighScore ? std::optional(index) : std::nullopt;
}

double fullScoreOf(const std::string& activity, const stage::Xml& policy)
{
    // The name only has to occur somewhere in the class name, and the first such entry counts.
    // Without one the result is 0, which makes meanPercent() leave the activity out.
    for (const stage::Xml& entry : policy.child("source").children("activity"))
        if (entry.attribute("className").find(activity) != std::string::npos)
            return entry.number("fullscore");
    return 0;
}

// Returns the run that keepUnrecordedRun() saved, unless it makes no sense: the file may be damaged.
std::optional<RunResult> readUnrecordedRun(const Json& record, const stage::Xml& policy)
{
    constexpr double MAX_SCORE_RATIO = 100; // no player reaches 100 times the full score
    const ActivityKey key{record["category"].text(), record["activity"].text()};
    const auto entries = policy.child("source").children("activity");
    const auto entry = std::ranges::find(entries, key, &ActivityKey::ofEntry);
    // A missing score reads as -1 and is refused below. With a full score of 500, anything from 0
    // to 50,000 is accepted.
    const double score = record["score"].number(-1);
    if (entry == entries.end() || score < 0 || score > MAX_SCORE_RATIO * entry->number("fullscore"))
        return {};
    return RunResult{
        .key = key, .score = record["score"].integer(), .fullScore = entry->integer("fullscore")};
}

// The mean of the played activities' average scores, in percent; each counts as 100 at most.
double meanPercent(const Json& category, const stage::Xml& policy)
{
    double sum = 0;
    int playedCount = 0;
    // The members also include the category's own numbers, such as bpi, which have no runs and are
    // skipped. Averages of 120 and 50 percent give (100 + 50) / 2 = 75.
    for (const auto& [name, activity] : category.members())
    {
        const double runCount = activity["noRuns"].number(), fullScore = fullScoreOf(name, policy);
        if (runCount <= 0 || fullScore <= 0)
            continue;
        sum += std::min(100.0, percentOf(activity["totalScore"].number() / runCount, fullScore));
        ++playedCount;
    }
    return playedCount == 0 ? 0 : sum / playedCount;
}

} // namespace

void LMS::init(stage::Storage storage, const std::string& applicationId, const stage::Xml& policy,
               const stage::Date& today)
{
    _file.emplace(storage, FILE_NAME);
    if (const auto savedText = _file->load(isValid))
    {
        _db = *Json::parse(*savedText);
        repair();
        if (!_db.has(UNRECORDED_RUN))
            return;
        // update() also erases the kept run, so it counts only once.
        if (const auto run = readUnrecordedRun(std::as_const(_db)[UNRECORDED_RUN], policy))
            update(*run);
        else
        {
            stage::logLine("The run that was kept as it ended makes no sense and doesn't count.");
            _db.erase(UNRECORDED_RUN);
        }
        return;
    }

    // Early editions kept the tree in a key-value store.
    _db = stage::KeyValueStore(storage, applicationId + ".LMS", "db")["db"];
    if (!_db.isRecord())
        _db = {{"bpi", 0}, {"oldBpi", 0}, {"today", today.dayText()}, {"challenge", 0}, {"noRuns", 0}};
    // repair() comes first because it creates the categories that recomputeBpi() goes through.
    repair();
    recomputeBpi(policy);
    save();
}

Json& LMS::recordOf(const std::string& category)
{
    repairRecord(_db);
    if (repairCategory(_db[category], category + "."))
        save();
    return _db[category];
}

Json& LMS::recordOf(const ActivityKey& key)
{
    Json& activity = recordOf(key.category)[key.activity];
    if (repairActivity(activity, key.category + "." + key.activity + "."))
        save();
    return activity;
}

// The full score isn't kept: readUnrecordedRun() takes it from the catalogue. A second call
// replaces the run of the first.
void LMS::keepUnrecordedRun(const RunResult& run)
{
    _db[UNRECORDED_RUN] = {
        {"category", run.key.category}, {"activity", run.key.activity}, {"score", run.score}};
    save();
}

std::optional<int> LMS::update(const RunResult& run)
{
    // Goes before the run is counted, or the next start would count it again.
    _db.erase(UNRECORDED_RUN);
    Json& activity = recordOf(run.key);
    increase(activity, "noRuns", 1);
    increase(activity, "totalScore", run.score);
    addRecentScore(activity, run.score);
    const auto place = addHighScore(activity, run.score);

    // From here on `activity` mustn't be used: recordOf() may change the tree that it points into.
    Json& category = recordOf(run.key.category);
    category["oldBpi"] = category["bpi"];
    increase(category, "noRuns", 1);
    increase(category, "totalScore", percentOf(run.score, run.fullScore));
    // The mean of all runs, to one decimal: 250 percent in 3 runs gives 83.3. The number of runs
    // was raised just before, so it can't be 0.
    category["bpi"] = roundHalfUp(category["totalScore"].number() * 10 / category["noRuns"].number()) / 10;

    double sum = 0;
    for (const char* name : CATEGORIES)
        sum += std::as_const(_db)[name]["bpi"].number();
    _db["oldBpi"] = _db["bpi"].number();
    // Divides by all eight categories, so one without runs counts as 0: a single category at 80
    // gives 10. recomputeBpi() divides by the played ones instead.
    _db["bpi"] = roundHalfUp(sum * 10 / CATEGORIES.size()) / 10;
    increase(_db, "noRuns", 1);
    save();
    return place;
}

RunResult LMS::newestRun(const ActivityKey& key, int fullScore)
{
    const Json& record = recordOf(key);
    const auto& scores = record["recentScores"].items();
    return {.key = key, .score = scores.empty() ? 0 : scores.back().integer(), .fullScore = fullScore};
}

void LMS::setUploadedScore(const ActivityKey& key, int score, const std::string& entryKey)
{
    Json& activity = recordOf(key);
    // An empty key leaves the stored one alone, whereas in setRankingKey() it clears the key.
    if (!entryKey.empty())
        activity["firebase_key"] = entryKey;
    activity[UPLOADED_SCORE] = score;
    save();
}

void LMS::setRankingKey(const std::string& key)
{
    _db.erase("firebase_key");
    if (!key.empty())
        _db["firebase_key"] = key;
    save();
}

void LMS::set(const std::string& member, Json value)
{
    _db[member] = std::move(value);
    save();
}

void LMS::replace(Json tree)
{
    _db = std::move(tree);
    repair();
    save();
}

void LMS::repair()
{
    // Goes through copies of the member lists, because recordOf() may change the tree meanwhile.
    // Plain numbers among the members are no activities, and recordOf() would turn them into
    // records.
    for (const char* category : CATEGORIES)
        for (const auto& [name, record] : std::vector(recordOf(category).members()))
            if (record.isRecord())
                recordOf({category, name});
    for (const char* member : {"bpi", "oldBpi"})
        repairNumber(_db, "", member, PERCENT_RANGE, 0);
    repairNumber(_db, "", "noRuns", RUN_COUNT_RANGE, 0);
    // An impossible rank is erased, not reset, so that ChallengeCalendar::awardRank() finds none.
    // The number of uploaded stars shares the prefix but is no rank.
    for (const auto& [name, rank] : std::vector(_db.members()))
        if (name.starts_with("challenge_") && name != "challenge_score" && !RANK_RANGE.holds(rank))
        {
            logImpossible(name, rank);
            _db.erase(name);
        }
}

void LMS::save()
{
    if (_file)
        _file->save(_db.dump());
}

// The calendar's change of month depends on this to get the new ranking key written before the
// calendar.
void LMS::flush()
{
    if (_file)
        _file->flush();
}

// Builds the index anew from the activities' averages, where update() works from the category
// totals. Only categories above 0 count as played: 80 and 60 with six others at 0 give 70.
void LMS::recomputeBpi(const stage::Xml& policy)
{
    double sum = 0;
    int playedCount = 0;
    for (const char* name : CATEGORIES)
    {
        Json& category = _db[name];
        const double bpi = meanPercent(category, policy);
        category["bpi"] = bpi;
        sum += bpi;
        playedCount += bpi > 0;
    }
    _db["bpi"] = playedCount == 0 ? 0 : sum / playedCount;
}
