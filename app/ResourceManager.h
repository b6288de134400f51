#pragma once

#include "app/Settings.h"
#include "stage/data/KeyValueStore.h"
#include "stage/data/StoredFile.h"
#include "stage/net/Http.h"

#include <optional>
#include <string>

// What the app keeps on the device and reports about its use: the settings, the key-value store, the storage
// folder, the living copy of the policy document, and the analytics. (The screen's height is the stage's.)
class ResourceManager
{
public:
    static ResourceManager& getInstance();

    // Opens the store, filling it on the first run, and brings the policy document up to date.
    void init(Settings settings);
    bool isReady() const { return _appSO.has_value(); }

    const Settings& settings() const { return _settings; }
    const stage::Storage& storage() const { return *_storage; }
    // nickname, email, lastUpdateDate, fitTestFinished ... Flush after changing it.
    stage::KeyValueStore& appSO() { return *_appSO; }
    // Keeps the policy document as it stands, in the background.
    void savePolicy();
    // Returns when the key-value store and the policy document are on the disk.
    void flush();

    void sendPageView(const std::string& page, bool isFitTest = false);
    void sendScreenView(const std::string& page);
    void sendEvent(const std::string& category, const std::string& action);

private:
    void prepareStore();
    void track(stage::HttpFields hit);

    Settings _settings;
    std::optional<stage::Storage> _storage;
    std::optional<stage::KeyValueStore> _appSO;
    std::optional<stage::StoredFile> _policyFile;
};
