#pragma once

#include "app/Settings.h"
#include "stage/data/KeyValueStore.h"
#include "stage/data/StoredFile.h"
#include "stage/net/Http.h"

#include <optional>
#include <string>

// The app's settings, what it keeps on the device (key-value store, storage folder, policy document), and the
// analytics that it sends.
class ResourceManager
{
public:
    static ResourceManager& getInstance();

    // Opens the key-value store, creating it at the app's first start, and loads the policy document.
    void init(Settings settings);
    bool isReady() const { return _appSO.has_value(); }

    const Settings& settings() const { return _settings; }
    const stage::Storage& storage() const { return *_storage; }
    // The key-value store: nickname, email, lastUpdateDate, fitTestFinished ... Flush it after a change.
    stage::KeyValueStore& appSO() { return *_appSO; }
    // Saves the policy document in the background.
    void savePolicy();
    // Saves what has changed in the key-value store and the policy document, and waits for it.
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
