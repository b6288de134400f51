#pragma once

#include "stage/data/Json.h"

#include <filesystem>
#include <initializer_list>
#include <string>

// What differs from one deployment to the next: application id, store page, service addresses and keys. They
// lie in a small file beside the app; docs/services.md says what each is for. A service without an address is
// off: nothing is sent to it.
class Settings
{
public:
    Settings() = default;
    // An unreadable file is logged and counts as empty.
    explicit Settings(const std::filesystem::path& file);

    std::string operator[](const std::string& name) const { return _values[name].text(); }
    // Return whether all services needed for leaderboards or for accounts have an address.
    bool hasLeaderboards() const { return has({"probeAddress", "databaseAddress"}); }
    bool hasAccounts() const { return has({"identityAddress", "tokenAddress", "functionsAddress"}); }

    void set(const std::string& name, const std::string& value) { _values[name] = value; }

private:
    bool has(std::initializer_list<const char*> addresses) const;

    stage::Json _values = stage::Json::record();
};
