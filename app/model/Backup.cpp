/*
 * Packs the key-value store, the learning store and the policy document into three texts, and
 * brings them back in two steps. read() parses the texts and changes nothing in the app; restore()
 * then merges the result into the current state. What belongs to a month, such as stars, scores
 * and the ranking entry, is taken over only if the backup's calendar shows the current month.
 */
#include "app/model/Backup.h"

#include "app/AppState.h"
#include "app/ResourceManager.h"
#include "app/model/ChallengeCalendar.h"
#include "app/model/LMS.h"
#include "app/model/PolicyDocument.h"
#include "stage/Stage.h"

#include <algorithm>
#include <array>
#include <cmath>

using stage::Json;
using stage::Xml;

namespace
{

// A member of the key-value store. It is restored only if it has this type, since a backup can't be trusted.
struct StoreMember
{
    const char* name;
    Json::Type type;
};
constexpr std::array STORE_MEMBERS = {
    StoreMember{"id", Json::Type::TEXT},
    StoreMember{"clientid", Json::Type::TEXT},
    StoreMember{"installDate", Json::Type::TEXT},
    StoreMember{"lastUpdateDate", Json::Type::TEXT},
    StoreMember{"numberOfRuns", Json::Type::NUMBER},
    StoreMember{"fitTestFinished", Json::Type::BOOLEAN},
    StoreMember{"fitTestNo", Json::Type::NUMBER},
    StoreMember{"fitTestScores", Json::Type::LIST},
    StoreMember{"nickname", Json::Type::TEXT},
    StoreMember{"email", Json::Type::TEXT},
    StoreMember{"rateDone", Json::Type::BOOLEAN},
};
// The members of the learning store that belong to the player's entry in the month's ranking.
constexpr std::array RANKING_MEMBERS = {"firebase_key", "challenge_score"};

void copyNumbers(const Xml& from, Xml to, std::initializer_list<const char*> attributes)
{
    // NAN stands for an attribute that is missing or not a number, which is then left as it is in
    // `to`. `to` is a handle, so setting it changes the caller's element.
    for (const char* name : attributes)
        if (const double value = from.number(name, NAN); !std::isnan(value))
            to.set(name, value);
}

bool isPrize(const std::string& name)
{
    return name == "challenge"
        || std::ranges::any_of(ChallengeCalendar::MEDALS,
                               [&name](const auto& medal) { return name == medal.prize; });
}

} // namespace

Json Backup::take()
{
    // Dumped and parsed again to get a separate copy; otherwise the removal below would strike the
    // live document.
    const Xml policy = *Xml::parse(AppState::get().policy.dump());
    policy.child(ChallengeCalendar::PAST_MONTHS).remove(); // restore() doesn't use it
    return {{"appSO", ResourceManager::getInstance().appSO().all().dump()},
            {"lmsDB", LMS::getInstance().db().dump()},
            {"policyXML", policy.dump()}};
}

std::optional<Backup> Backup::read(const Json& texts)
{
    const auto keyValueStore = Json::parse(texts["appSO"].text()),
               learningStore = Json::parse(texts["lmsDB"].text());
    const auto policy = Xml::parse(texts["policyXML"].text());
    // One unusable text rejects the whole backup, so restore() never works with only some of the
    // parts.
    if (!keyValueStore || !keyValueStore->isRecord() || !learningStore || !learningStore->isRecord()
        || !policy)
        return {};
    Backup backup;
    backup._keyValueStore = *keyValueStore;
    backup._learningStore = *learningStore;
    backup._policy = *policy;
    return backup;
}

void Backup::restore() const
{
    const Xml currentCalendar = AppState::get().policy.child("calendar"),
              savedCalendar = _policy.child("calendar");
    // A backup without a calendar counts as one from another month.
    const bool isSameMonth = savedCalendar && currentCalendar.integer("year") == savedCalendar.integer("year")
        && currentCalendar.integer("month") == savedCalendar.integer("month");
    restoreKeyValueStore();
    restoreLearningStore(isSameMonth);
    restoreAwards();
    if (isSameMonth)
        restoreMonth();
    // These two come last, since the awards and the month's stars must be in place before the
    // document is repaired and the stars are counted.
    PolicyDocument::repair(AppState::get().policy, stage::Stage::get().date());
    ChallengeCalendar(AppState::get().policy).recountStars();
}

void Backup::restoreKeyValueStore() const
{
    stage::KeyValueStore& store = ResourceManager::getInstance().appSO();
    for (const auto& [name, type] : STORE_MEMBERS)
        if (const Json& value = _keyValueStore[name]; value.type() == type)
            store.set(name, value);
    store.flush();
}

void Backup::restoreLearningStore(bool isSameMonth) const
{
    LMS& learningStore = LMS::getInstance();
    Json tree = _learningStore;
    // The whole tree is replaced below, so in another month the current ranking entry has to be
    // carried over into it first.
    if (!isSameMonth)
        for (const char* name : RANKING_MEMBERS)
            tree[name] = learningStore.db()[name];
    learningStore.replace(std::move(tree));
}

void Backup::restoreAwards() const
{
    const Xml savedAwards = _policy.child("badges");
    // Without a "badges" element the current awards stay. With an empty one they are all removed.
    if (!savedAwards)
        return;
    Xml currentAwards = AppState::get().policy.child("badges");
    currentAwards.removeChildren("award");
    // Copies only known prizes and the listed attributes, rather than whole elements, so nothing
    // else in the backup gets into the policy document.
    for (const Xml& award : savedAwards.children("award"))
        if (isPrize(award.attribute("prize")))
        {
            Xml copy = currentAwards.append("award");
            copyNumbers(award, copy, {"year", "month", "day", "rank"});
            copy.set("prize", award.attribute("prize"));
        }
}

void Backup::restoreMonth() const
{
    const auto currentDays = AppState::get().policy.child("calendar").children("challenge"),
               savedDays = _policy.child("calendar").children("challenge");
    // Days and games are matched by their position, and surplus ones on either side are ignored:
    // with 31 current and 30 saved days, the last keeps its values. A game must also have the same
    // class name, or the stars would go to a different game.
    for (std::size_t day = 0; day < std::min(currentDays.size(), savedDays.size()); ++day)
    {
        const auto currentGames = currentDays[day].children("activity"),
                   savedGames = savedDays[day].children("activity");
        for (std::size_t i = 0; i < std::min(currentGames.size(), savedGames.size()); ++i)
            if (const Xml& game = currentGames[i];
                game.attribute("className") == savedGames[i].attribute("className"))
                copyNumbers(savedGames[i], game, {"stars", "score"});
    }
}
