#pragma once

#include "stage/data/Json.h"
#include "stage/data/Storage.h"

#include <string>

namespace stage
{

// Keeps small typed values by key in one file. flush() saves the changes. Always set a value for
// `requiredKey`: a saved copy without one counts as damaged, and the previous copy is read instead.
class KeyValueStore
{
public:
    KeyValueStore(Storage storage, std::string fileName, const std::string& requiredKey);

    bool has(const std::string& key) const { return _values.has(key); }
    const Json& operator[](const std::string& key) const { return std::as_const(_values)[key]; }
    void set(const std::string& key, Json value);
    void erase(const std::string& key);
    bool flush();
    const Json& all() const { return _values; }

private:
    Storage _storage;
    std::string _fileName;
    Json _values = Json::record();
    bool _hasChanged = false;
};

} // namespace stage
