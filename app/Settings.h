#pragma once

#include "stage/data/Json.h"

#include <filesystem>
#include <string>

// What differs from one deployment to the next: application id, store page, service addresses and keys. They
// lie in a small file beside the app; docs/services.md says what each is for. One that is empty means that
// the service isn't there: nothing is sent to it.
class Settings
{
public:
    Settings() = default;
    // An unreadable file is said in the log and counts as empty.
    explicit Settings(const std::filesystem::path& file);

    std::string operator[](const std::string& name) const { return _values[name].text(); }
    void set(const std::string& name, const std::string& value) { _values[name] = value; }

private:
    stage::Json _values = stage::Json::record();
};
