/*
 * Opens the player's stored data and sends analytics. init() must run before the rest, because it
 * fills the optionals that the other methods dereference; track() alone checks for that and drops
 * the hit. The policy document itself lives in AppState, and this class only loads it and writes
 * it back.
 */
#include "app/ResourceManager.h"

#include "app/AppState.h"
#include "app/model/PolicyDocument.h"
#include "stage/Stage.h"
#include "stage/data/PackagedFile.h"
#include "stage/net/Http.h"

#include <cstdio>
#include <stdexcept>

using stage::Stage;

namespace
{

constexpr int MAX_STARTS_WITHOUT_FIT_TEST = 5; // after more starts, the fit test isn't offered any more

// A random (version 4) UUID.
std::string newUuid()
{
    std::string uuid;
    for (int i = 0; i < 16; ++i)
    {
        int byte = Stage::get().random().below(256);
        // The high half of byte 6 holds the version: 0xAB becomes 0x4B.
        if (i == 6)
            byte = 0x40 | (byte & 0x0F);
        // The top two bits of byte 8 hold the variant, binary 10: 0xFF becomes 0xBF.
        if (i == 8)
            byte = 0x80 | (byte & 0x3F);
        char digits[3];
        std::snprintf(digits, sizeof digits, "%02x", byte);
        uuid += (i == 4 || i == 6 || i == 8 || i == 10 ? "-" : "") + std::string(digits);
    }
    return uuid;
}

stage::Xml readPackagedPolicy()
{
    const auto path = Stage::get().options().assets / "main/policy.xml";
    const auto policy = stage::Xml::parse(stage::readPackaged(path).value_or(""));
    if (!policy)
        throw std::runtime_error("The app is incomplete: main/policy.xml is missing or damaged.");
    return *policy;
}

} // namespace

void ResourceManager::init(Settings settings)
{
    _settings = std::move(settings);
    _storage.emplace(Stage::get().options().home);
    // The store and the policy file are both built on _storage, so that is opened first.
    _appSO.emplace(*_storage, "preferences.json", "id");
    prepareStore();
    _policyFile.emplace(*_storage, PolicyDocument::FILE_NAME);
    AppState::get().policy = PolicyDocument::load(*_policyFile, readPackagedPolicy(), Stage::get().date());
}

void ResourceManager::savePolicy()
{
    PolicyDocument::save(*_policyFile, AppState::get().policy);
}

void ResourceManager::flush()
{
    _appSO->flush();
    _policyFile->flush();
}

void ResourceManager::prepareStore()
{
    stage::KeyValueStore& store = *_appSO;
    // The id marks a store that has been set up, so the client id is drawn once and stays the same
    // at later starts.
    if (!store.has("id"))
    {
        const std::string today = Stage::get().date().dayText();
        store.set("id", _settings["applicationId"]);
        store.set("clientid", newUuid());
        store.set("installDate", today);
        store.set("lastUpdateDate", today);
        store.set("numberOfRuns", 0);
    }
    // Counts starts until the fit test is finished or given up. startCount is the number of
    // earlier starts: the sixth start finds 5 and still offers the test, the seventh finds 6 and
    // sets the flag. From then on this block is skipped and the count stands still.
    if (!store["fitTestFinished"].boolean())
    {
        const int startCount = store["numberOfRuns"].integer();
        store.set("fitTestFinished", startCount > MAX_STARTS_WITHOUT_FIT_TEST);
        store.set("fitTestNo", store["fitTestNo"].integer());
        store.set("numberOfRuns", startCount + 1);
    }
    store.flush();
}

void ResourceManager::sendPageView(const std::string& page, bool isFitTest)
{
    track({{"t", "pageview"}, {"dp", (isFitTest ? "FT/" : "KQ/") + page}});
}

void ResourceManager::sendScreenView(const std::string& page)
{
    track({{"t", "screenview"}, {"an", _settings["applicationName"]}, {"cd", "KQ/" + page}});
}

void ResourceManager::sendEvent(const std::string& category, const std::string& action)
{
    track({{"t", "event"}, {"ec", category}, {"ea", action}});
}

void ResourceManager::track(stage::HttpFields hit)
{
    // isReady() is asked first, since the client id below is read from the store.
    if (!isReady() || _settings["analyticsAddress"].empty() || _settings["analyticsId"].empty())
        return;
    hit.insert(hit.begin(),
               {{"v", "1"}, {"tid", _settings["analyticsId"]}, {"cid", (*_appSO)["clientid"].text()}});
    // Runs on the stage's steps, so it doesn't depend on a screen staying open. The reply is
    // ignored.
    sendHttp(Stage::get().steps(), {.url = _settings["analyticsAddress"], .form = std::move(hit)},
             [](auto&) {});
}
